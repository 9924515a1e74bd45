import {clockControls} from '#/platform/clock/clock';
import {crashReports} from '#/platform/crashReporter/crashReporter';
import {createAppStore} from '#/shell/store/createAppStore';
import {selectorIsBytePlusInitialized} from '#/state/app/appSelectors';

import {startVideoEngine} from './startVideoEngine';

test('an engine that fails to start is started again, one that runs isn’t', async () => {
  const {store} = createAppStore();
  let attempts = 0;
  const engine = {
    async start() {
      attempts++;
      if (attempts < 3) throw new Error('no storage');
    },
  };
  void startVideoEngine(engine);
  const isReadyAfter = async (delay: number) => {
    await clockControls.advance(delay);
    return selectorIsBytePlusInitialized(store.getState());
  };
  await clockControls.advance(0);
  // Pauses of one and two seconds, then the engine settles.
  expect([await isReadyAfter(2_900), await isReadyAfter(400)]).toEqual([false, true]);
  // As after a sign-out.
  await startVideoEngine(engine);
  expect(attempts).toBe(3);
  expect(crashReports.errors()).toHaveLength(2);
});
