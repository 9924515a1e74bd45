import {useEffect, useEffectEvent} from 'react';

import {type EscapeListener, registerEscapeHandler} from './escapeStack';

/** Enabling it again puts it on top of the others. */
export function useEscapeHandler(handler: EscapeListener, enabled = true) {
  const handleEscape = useEffectEvent(handler);
  useEffect(() => (enabled ? registerEscapeHandler(() => handleEscape()) : undefined), [enabled]);
}
