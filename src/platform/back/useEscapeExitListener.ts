import {useEffect} from 'react';

import {deviceEvents} from '../deviceEvents/deviceEvents';
import {ESCAPE_EXIT_EVENT, runEscapeHandlers} from './escapeStack';
import {releaseTextFocus} from './releaseTextFocus';

/** Turns the Escape key into a run of the escape stacks. Mounted once. */
export function useEscapeExitListener() {
  useEffect(
    () =>
      deviceEvents.subscribe(ESCAPE_EXIT_EVENT, () => {
        if (!releaseTextFocus()) runEscapeHandlers();
      }),
    [],
  );
}
