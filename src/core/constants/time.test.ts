import {calculateTimeDifference, getLocalDayKey, getToday, timerToMs} from './time';

test('one day goes by UTC, the other by the device', () => {
  // 23:30 on 5 January by the device's clock, whatever its zone.
  const lateEvening = new Date(2025, 0, 5, 23, 30);
  expect(getLocalDayKey(lateEvening)).toBe('2025-01-05');
  expect(getToday(Date.parse('2024-03-09T23:30:00-05:00'))).toBe('2024-03-10');
  expect(getToday(0)).toBe(getToday());
});

test('a countdown ends at its target', () => {
  const ended = jest.fn();
  const until = (timestampB: number) =>
    calculateTimeDifference({timestampA: 1_000, timestampB, onNegativeDifferenceCalculated: ended});
  expect(until(1_000 + timerToMs({hours: 25, minutes: 1, seconds: 1}) + 999)).toEqual({
    calculatedHours: 25,
    calculatedMinutes: 1,
    calculatedSeconds: 1,
  });
  expect(ended).not.toHaveBeenCalled();
  expect(until(1_000)).toBeUndefined();
  expect(ended).toHaveBeenCalledTimes(1);
});
