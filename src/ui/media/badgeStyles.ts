import {StyleSheet} from 'react-native';

import {fontSize, horizontalScale, verticalScale} from '#/core/scaling/scaling';

const LOGO_ASPECT_RATIO = 404 / 113;

export const createStyles = (scale = 1, sideScale = 1) =>
  StyleSheet.create({
    wrapper: {
      position: 'absolute',
      top: 0,
      right: -1,
      maxWidth: '100%',
      alignItems: 'flex-end',
      zIndex: 1,
      pointerEvents: 'none',
    },
    badge: {
      maxWidth: '100%',
      paddingLeft: horizontalScale(7 * sideScale),
      paddingRight: horizontalScale(6 * sideScale),
      paddingVertical: verticalScale(scale),
      boxShadow: '0 2px 2px rgba(0, 0, 0, 0.25)',
    },
    refreshBadge: {paddingLeft: horizontalScale(5), paddingRight: horizontalScale(4)},
    topSlot: {borderBottomLeftRadius: 5},
    bottomSlot: {borderTopLeftRadius: 5, borderBottomLeftRadius: 5},
    refreshTopSlot: {borderBottomLeftRadius: 3},
    refreshBottomSlot: {borderTopLeftRadius: 3, borderBottomLeftRadius: 3},
    bottomSlotSpacing: {marginTop: verticalScale(3)},
    // On a short window the letters stay taller than the badge's share of the height.
    label: {lineHeight: Math.max(verticalScale(13 * scale), fontSize(13 * scale))},
    logo: {
      height: verticalScale(11 * scale),
      width: verticalScale(11 * scale) * LOGO_ASPECT_RATIO,
      marginVertical: verticalScale(scale),
    },
  });
