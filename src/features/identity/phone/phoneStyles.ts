import {StyleSheet} from 'react-native';

import {CONTROL_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';

/** The least height of what is touched on a large screen, in layout points. */
export const LARGE_SCREEN_TOUCH_TARGET = 48;

/** How the phone screen spaces its parts. */
export const createPhoneStyles = (isLarge: boolean, isSplit: boolean) =>
  StyleSheet.create({
    column: {
      flex: 1,
      width: '100%',
      maxWidth: CONTROL_MAX_WIDTH,
      alignSelf: 'center',
      paddingHorizontal: horizontalScale(16),
    },
    label: {marginTop: verticalScale(isLarge && !isSplit ? 64 : 40), marginBottom: verticalScale(8)},
    legal: {marginTop: verticalScale(isLarge ? 16 : 9), textAlign: isLarge ? 'left' : 'center'},
    consents: {marginTop: verticalScale(16), gap: verticalScale(24)},
    scrollContent: {flexGrow: 1, paddingTop: verticalScale(82), paddingBottom: verticalScale(12)},
    currentNumber: {marginTop: verticalScale(31)},
    footer: {paddingVertical: verticalScale(12), ...(isLarge && {alignItems: 'flex-end'})},
    cta: {minHeight: isLarge ? LARGE_SCREEN_TOUCH_TARGET : undefined},
  });
