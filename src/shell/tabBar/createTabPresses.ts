import {clock} from '#/platform/clock/clock';

type Press = {routeKey: string; hasSwitched: boolean; isReleased: boolean};

/** A browser reports the press itself some time after the finger has gone up. */
const LONGEST_REPORT_MS = 400;

/** Switches tabs when a finger goes down, and sees to it that its release doesn't press the tab again. */
export function createTabPresses() {
  let current: Press | undefined;
  return {
    pressIn(routeKey: string, focused: boolean, run: () => void) {
      if (current && !current.isReleased) return;
      current = {routeKey, hasSwitched: !focused, isReleased: false};
      if (!focused) run();
    },
    pressOut(routeKey: string) {
      const ended = current;
      if (ended?.routeKey !== routeKey) return;
      ended.isReleased = true;
      clock.after(LONGEST_REPORT_MS, () => {
        if (current === ended) current = undefined;
      });
    },
    press(routeKey: string, run: () => void) {
      if (current && current.routeKey !== routeKey) return;
      const hasSwitched = current?.hasSwitched;
      current = undefined;
      if (!hasSwitched) run();
    },
  };
}
