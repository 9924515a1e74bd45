import type {HapticType} from './haptics';

const PATTERNS: Record<HapticType, number[]> = {
  effectClick: [10],
  effectHeavyClick: [25],
  notificationSuccess: [15, 60, 25],
  notificationWarning: [25, 60, 25],
};

export function hapticFeedback(type: HapticType) {
  // Before the first touch the browser refuses, with a warning each time.
  if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.(PATTERNS[type]);
}
