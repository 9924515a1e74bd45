import {useState} from 'react';

import {clock} from '#/platform/clock/clock';

import {CheatsModalButton} from '../rows/CheatsModalButton';

/** Shows whether a crash is reported. */
export function TestCrashButton() {
  const [crash, setCrash] = useState<Error>();
  // A browser's page outlives what nobody catches: there the app ends in its crash screen.
  if (crash) throw crash;

  function end() {
    const error = new Error('[Sentry test] JS crash from cheats');
    clock.after(0, () => {
      throw error;
    });
    setCrash(error);
  }
  return <CheatsModalButton text="Test crash" testID="cheats_crash" onPress={end} />;
}
