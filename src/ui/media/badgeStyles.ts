import {StyleSheet} from 'react-native';

import {horizontalScale, verticalScale} from '#/core/scaling/scaling';

const LOGO_ASPECT_RATIO = 404 / 113;

export const createStyles = (scale = 1, sideScale = 1) =>
  StyleSheet.create({
    wrapper: {
      position: 'absolute',
      top: 0,
      right: -1,
      alignItems: 'flex-end',
      zIndex: 1,
      pointerEvents: 'none',
    },
    badge: {
      paddingLeft: horizontalScale(7 * sideScale),
      paddingRight: horizontalScale(6 * sideScale),
      paddingVertical: verticalScale(scale),
      overflow: 'hidden',
    },
    badgeShadow: {boxShadow: '0 2px 2px rgba(0, 0, 0, 0.25)'},
    topSlot: {borderBottomLeftRadius: 5},
    bottomSlot: {borderTopLeftRadius: 5, borderBottomLeftRadius: 5},
    bottomSlotSpacing: {marginTop: verticalScale(3)},
    label: {lineHeight: verticalScale(13 * scale)},
    logo: {
      height: verticalScale(11 * scale),
      width: verticalScale(11 * scale) * LOGO_ASPECT_RATIO,
      marginVertical: verticalScale(scale),
    },
  });

/** The hairline at the left and top edges, which fades inwards. */
export function createEdgeStyles(scale = 1) {
  const fadeLeft = {
    position: 'absolute',
    left: horizontalScale(0.5 * scale),
    top: 0,
    bottom: 0,
    width: horizontalScale(2 * scale),
  } as const;
  return StyleSheet.create({
    innerBgBottomSlot: {
      position: 'absolute',
      right: 0,
      bottom: 0,
      left: horizontalScale(0.5 * scale),
      top: verticalScale(0.5 * scale),
      borderTopLeftRadius: 2,
      borderBottomLeftRadius: 2,
    },
    fadeLeftTopSlot: fadeLeft,
    fadeLeftBottomSlot: fadeLeft,
    fadeTop: {position: 'absolute', left: 0, right: 0, top: 0, height: verticalScale(2 * scale)},
  });
}

export const createRefreshStyles = () =>
  StyleSheet.create({
    wrapper: {right: 0},
    badge: {paddingLeft: horizontalScale(5), paddingRight: horizontalScale(4)},
    cornerLeft: {borderTopLeftRadius: 3, borderBottomLeftRadius: 3},
    cornerBottomLeft: {borderBottomLeftRadius: 3},
    goldSheen: {backgroundColor: 'rgba(255, 255, 255, 0.2)'},
  });
