import {
  getSpringSettleMs,
  getSpringState,
  type SpringSegment,
  TAB_PLATE_SLIDE_SPRING as spring,
} from './spring';

/** The same spring, step by step. */
function integrate({from, velocity, to}: SpringSegment, milliseconds: number) {
  const frequency = (2 * Math.PI) / spring.response;
  const steps = milliseconds * 100;
  let [position, speed] = [from, velocity];
  for (let step = 0; step < steps; step++) {
    speed += (frequency ** 2 * (to - position) - 2 * spring.dampingRatio * frequency * speed) / 100_000;
    position += speed / 100_000;
  }
  return {position, velocity: speed};
}

test.each([
  {from: 0, velocity: 0, to: 2},
  {from: 1.4, velocity: 9, to: 0},
])('moves as a spring does from $from at speed $velocity to $to', segment => {
  expect(getSpringState(segment, 0, spring)).toEqual({position: segment.from, velocity: segment.velocity});
  for (const time of [40, 120, 300]) {
    const exact = integrate(segment, time);
    const state = getSpringState(segment, time, spring);
    expect(state.position).toBeCloseTo(exact.position, 2);
    expect(state.velocity).toBeCloseTo(exact.velocity, 1);
  }
});

test('is settled when nobody can see it move', () => {
  const segment = {from: 0, velocity: 0, to: 3};
  const settled = getSpringState(segment, getSpringSettleMs(segment, spring), spring);
  expect(Math.abs(settled.position - 3)).toBeLessThan(0.005);
  expect(getSpringSettleMs({from: 1, velocity: 0, to: 1}, spring)).toBe(0);
});
