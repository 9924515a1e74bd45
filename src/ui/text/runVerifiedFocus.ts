import {clock, type CancelTimer} from '#/platform/clock/clock';

export const MAX_FOCUS_ATTEMPTS = 4;
export const FOCUS_RETRY_DELAY_MS = 400;

type Options = {
  focus: () => void;
  blur: () => void;
  isKeyboardVisible: () => boolean;
  withRetries: boolean;
  maxAttempts?: number;
  retryDelayMs?: number;
};

/** Focuses a field, and again while the keyboard hasn't come. Answers what ends it. */
export function runVerifiedFocus({
  focus,
  blur,
  isKeyboardVisible,
  withRetries,
  maxAttempts = MAX_FOCUS_ATTEMPTS,
  retryDelayMs = FOCUS_RETRY_DELAY_MS,
}: Options): CancelTimer {
  let cancelTest: CancelTimer = () => {};

  function attempt(count: number) {
    focus();
    if (!withRetries || count >= maxAttempts) return;
    cancelTest = clock.after(retryDelayMs, () => {
      if (isKeyboardVisible()) return;
      blur();
      attempt(count + 1);
    });
  }

  attempt(1);
  return () => cancelTest();
}
