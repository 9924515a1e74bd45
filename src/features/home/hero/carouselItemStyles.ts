import {StyleSheet} from 'react-native';

import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';

import {type HeroLayout} from './heroLayout';

const BOTTOM_FADE = 375;
export const PLAY_BUTTON_HEIGHT = 40;

/** The texts end above the dots, which only the square hero has below it, and above a low window's tab bar. */
export const getDetailsBottom = ({isWide}: HeroLayout, squareMode: boolean) =>
  verticalScale(squareMode && !isWide ? 16 : 48);

export function createItemStyles(layout: HeroLayout, squareMode: boolean, isRefresh: boolean) {
  const {width, height, isWide, pictureWidth} = layout;
  return StyleSheet.create({
    page: {width, height, overflow: 'hidden'},
    // Ends short of the fade: where the hero ends within a pixel, a line of the picture would show below it.
    picture: {
      position: 'absolute',
      top: 0,
      right: 0,
      width: pictureWidth,
      height: height - 2,
      overflow: 'hidden',
    },
    // Above the pictures, which a browser would let the mouse drag away.
    press: {...StyleSheet.absoluteFill, cursor: 'pointer'},
    // Reaches beyond the picture, whose edge would show as a line while it is swiped.
    sideFade: {position: 'absolute', top: 0, bottom: 0, left: -2, width: '45%', pointerEvents: 'none'},
    topFade: {position: 'absolute', top: -1, left: 0, right: 0, height: 41, pointerEvents: 'none'},
    bottomFade: {
      position: 'absolute',
      right: 0,
      bottom: 0,
      left: 0,
      height: Math.min(BOTTOM_FADE, height * (isWide ? 0.35 : 0.7)),
      pointerEvents: 'none',
    },
    details: {
      position: 'absolute',
      bottom: getDetailsBottom(layout, squareMode),
      left: isWide ? horizontalScale(16) : 0,
      width: isWide ? width - pictureWidth * 0.8 : width,
      alignItems: isWide ? 'flex-start' : 'center',
      gap: verticalScale(8),
      pointerEvents: 'box-none',
    },
    // A tap on them means the series, as one beside them does.
    texts: {
      alignItems: isWide ? 'flex-start' : 'center',
      gap: verticalScale(8),
      maxWidth: '100%',
      pointerEvents: 'none',
    },
    description: {maxWidth: horizontalScale(320)},
    playButton: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 6,
      minWidth: horizontalScale(149),
      height: isRefresh ? PLAY_BUTTON_HEIGHT : undefined,
      paddingVertical: isRefresh ? 0 : squareMode ? 2 : 6,
      paddingHorizontal: horizontalScale(24),
      marginTop: verticalScale(isRefresh ? 8 : 6),
      borderRadius: 8,
      backgroundColor: theme.btnPrimary,
    },
  });
}
