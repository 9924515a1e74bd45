import assert from 'node:assert/strict';
import {setTimeout as sleep} from 'node:timers/promises';

/** Slow machines are no failure. */
const PATIENCE = 60_000;

/** Looks at the screen and presses what is there. A logged error ends every wait. */
export function createViewer(screen, errors) {
  async function until(isSo) {
    const end = Date.now() + PATIENCE;
    for (;;) {
      assert.deepEqual(errors, []);
      if (isSo()) return;
      assert.ok(Date.now() < end, `Waited in vain, while these were drawn: ${screen.listTestIds()}`);
      await sleep(20);
    }
  }
  const sees = testId => until(() => screen.listTestIds().includes(testId));

  return {
    screen,
    until,
    sees,
    seesNo: testId => until(() => !screen.listTestIds().includes(testId)),
    async press(testId) {
      await sees(testId);
      screen.press(testId);
    },
  };
}
