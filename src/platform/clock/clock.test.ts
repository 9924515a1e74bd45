import {clock, clockControls} from './clock';

afterEach(() => clockControls.reset());

test('advancing fires the timers on the way in their order, those that they start too', async () => {
  const seen: [string, number][] = [];
  const start = clock.monotonicNow();
  const note = (name: string) => seen.push([name, Math.round((clock.monotonicNow() - start) / 100) * 100]);
  clock.after(3_000, () => note('late'));
  clock.after(1_000, () => {
    note('early');
    void Promise.resolve().then(() => clock.after(500, () => note('from early')));
  });
  const stop = clock.every(2_000, () => note('every'));
  clock.after(100, () => note('cancelled'))();
  await clockControls.advance(4_500);
  stop();
  expect(seen).toEqual([
    ['early', 1_000],
    ['from early', 1_500],
    ['every', 2_000],
    ['late', 3_000],
    ['every', 4_000],
  ]);
});

test("changing the device's date moves no timer and not the monotonic clock", () => {
  const fired = jest.fn();
  clock.after(1_000, fired);
  const before = clock.monotonicNow();
  clockControls.set('2030-01-01T00:00:00Z');
  expect(new Date(clock.now()).getUTCFullYear()).toBe(2030);
  expect(clock.monotonicNow() - before).toBeLessThan(500);
  expect(fired).not.toHaveBeenCalled();
});

test('an app that slept for a minute gets one beat of a timer for it', async () => {
  const beat = jest.fn();
  const stop = clock.every(1_000, beat);
  const device = jest.spyOn(performance, 'now').mockReturnValue(performance.now() + 60_000);
  clockControls.stopTime();
  await clockControls.advance(0);
  expect(beat).toHaveBeenCalledTimes(1);
  await clockControls.advance(1_000);
  expect(beat).toHaveBeenCalledTimes(2);
  stop();
  device.mockRestore();
  clockControls.stopTime();
});
