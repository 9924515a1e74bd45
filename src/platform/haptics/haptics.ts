import {AndroidHaptics, performAndroidHapticsAsync} from 'expo-haptics';

const EFFECTS = {
  effectClick: AndroidHaptics.Context_Click,
  effectHeavyClick: AndroidHaptics.Long_Press,
  notificationSuccess: AndroidHaptics.Confirm,
  notificationWarning: AndroidHaptics.Reject,
};

export type HapticType = keyof typeof EFFECTS;

/** Never fails: a device without a vibrator stays still. */
export function hapticFeedback(type: HapticType) {
  performAndroidHapticsAsync(EFFECTS[type]).catch(() => undefined);
}
