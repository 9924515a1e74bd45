import {useEffect} from 'react';

import {registerEscapeBlocker} from './escapeStack';

/** Swallows every escape. */
export function useEscapeBlocker(enabled = true) {
  useEffect(() => (enabled ? registerEscapeBlocker(() => true) : undefined), [enabled]);
}
