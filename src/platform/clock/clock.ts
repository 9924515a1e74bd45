type Timer = {due: number; interval?: number; run: () => void; handle?: ReturnType<typeof setTimeout>};
export type CancelTimer = () => void;

// Longer delays overflow the host's timers and fire at once.
const LONGEST_HOST_DELAY = 2 ** 31 - 1;

let deviceOffset = 0;
let monotonicOffset = 0;
/** While time stands still: when it was stopped. */
let stopped: {date: number; monotonic: number} | undefined;
const timers = new Set<Timer>();

/**
 * Device time, monotonic time and timers. The two clocks are apart: a viewer who changes the
 * device's date moves `now`, never `monotonicNow`.
 */
export const clock = {
  now: () => (stopped?.date ?? Date.now()) + deviceOffset,
  monotonicNow: () => (stopped?.monotonic ?? performance.now()) + monotonicOffset,
  after(delay: number, run: () => void): CancelTimer {
    return start({due: clock.monotonicNow() + Math.max(0, delay), run});
  },
  every(interval: number, run: () => void): CancelTimer {
    return start({due: clock.monotonicNow() + interval, interval, run});
  },
  sleep: (delay: number) => new Promise<void>(resolve => void clock.after(delay, resolve)),
};

/** What tests and the console use to move time. */
export const clockControls = {
  /** Moves both clocks and fires the timers on the way, in their order. */
  async advance(milliseconds: number) {
    const target = clock.monotonicNow() + milliseconds;
    for (;;) {
      const next = earliestTimer();
      if (!next || next.due > target) break;
      shift(next.due - clock.monotonicNow());
      fire(next);
      await settle();
    }
    shift(target - clock.monotonicNow());
    for (const timer of timers) schedule(timer);
    await settle();
  },
  /** From now on only `advance` and `set` move time: a slow machine changes no test. */
  stopTime() {
    stopped = {date: Date.now(), monotonic: performance.now()};
    for (const timer of timers) schedule(timer);
  },
  startTime() {
    stopped = undefined;
    for (const timer of timers) schedule(timer);
  },
  /** Sets the device's date and time, as the viewer can; nothing else moves. */
  set(time: number | string | Date) {
    deviceOffset += new Date(time).getTime() - clock.now();
  },
  /** Forgets all timers, as the end of the process does. */
  stopTimers() {
    for (const timer of timers) clearTimeout(timer.handle);
    timers.clear();
  },
  reset() {
    deviceOffset = 0;
    monotonicOffset = 0;
    for (const timer of timers) schedule(timer);
  },
};

function shift(milliseconds: number) {
  if (milliseconds <= 0) return;
  deviceOffset += milliseconds;
  monotonicOffset += milliseconds;
}

function earliestTimer() {
  let earliest: Timer | undefined;
  for (const timer of timers) if (!earliest || timer.due < earliest.due) earliest = timer;
  return earliest;
}

function start(timer: Timer): CancelTimer {
  timers.add(timer);
  schedule(timer);
  return () => {
    clearTimeout(timer.handle);
    timers.delete(timer);
  };
}

function schedule(timer: Timer) {
  clearTimeout(timer.handle);
  const delay = Math.max(0, timer.due - clock.monotonicNow());
  if (stopped && delay > 0) return;
  timer.handle = setTimeout(
    () => (clock.monotonicNow() + 1 < timer.due ? schedule(timer) : fire(timer)),
    Math.min(delay, LONGEST_HOST_DELAY),
  );
}

function fire(timer: Timer) {
  clearTimeout(timer.handle);
  if (timer.interval === undefined) timers.delete(timer);
  else {
    const interval = Math.max(1, timer.interval);
    const now = clock.monotonicNow();
    // Beats that the app slept through are not made up for.
    timer.due = (now - timer.due < interval ? timer.due : now) + interval;
    schedule(timer);
  }
  timer.run();
}

/** Lets promise chains that a timer started go on before time moves again. */
async function settle() {
  for (let turn = 0; turn < 10; turn++) await Promise.resolve();
}
