import {StyleSheet} from 'react-native';

import {CONTROL_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {fontSize, horizontalScale, moderateScale, verticalScale, withFontScale} from '#/core/scaling/scaling';

import {isLowWindow} from '../isLowWindow';

const CARD_RATIO = 343 / 543;
/** Two lines of larger texts are higher than the button beside them. */
const getHeaderHeight = () => Math.max(horizontalScale(36), withFontScale(1) > 1 ? fontSize(2 * 26) : 0);

/** What stands above and below the card in a column. */
const getRoomForControls = () =>
  verticalScale(8 + 12 + 8 + 18 + 12 + 20 + 20 + 12) + getHeaderHeight() + horizontalScale(48);

export function createCardStyles(width: number, height: number, top: number, bottom: number) {
  const isBeside = width > height && isLowWindow(height);
  const free = height - top - bottom;
  const column = Math.min(width - horizontalScale(32), CONTROL_MAX_WIDTH);
  const room = isBeside ? verticalScale(12 + 12) : getRoomForControls();
  const cardHeight = Math.min(free - room, column / CARD_RATIO);
  const cardWidth = cardHeight * CARD_RATIO;
  const side = isBeside ? (width - cardWidth) / 2 - horizontalScale(32) : undefined;
  const button = horizontalScale(48);
  const gap = horizontalScale(12);
  const lineHeight = fontSize(18);
  const controls = Math.min(side ?? Math.max(cardWidth, horizontalScale(300)), column);
  return {
    isBeside,
    cardWidth,
    cardHeight,
    /** Below the title's upper edge. */
    titleRoom: (cardHeight * 148) / 543,
    /** From one card's middle to the next. */
    step: cardWidth + gap,
    playWidth: isBeside ? controls : controls - 2 * (button + gap),
    stageWidth: isBeside ? cardWidth + 2 * gap : width,
    ...StyleSheet.create({
      screen: {
        flex: 1,
        flexDirection: isBeside ? 'row' : 'column',
        alignItems: 'center',
        justifyContent: isBeside ? 'space-between' : 'center',
        paddingTop: top,
        paddingBottom: bottom,
        paddingHorizontal: isBeside ? horizontalScale(16) : 0,
      },
      header: {
        width: controls,
        flexDirection: 'row',
        alignItems: isBeside ? 'flex-start' : 'center',
        alignSelf: isBeside ? 'stretch' : 'auto',
        gap,
        minHeight: getHeaderHeight(),
        paddingTop: isBeside ? verticalScale(12) : 0,
      },
      headline: {flexShrink: 1, textAlign: isBeside ? 'center' : 'left'},
      stage: {height: verticalScale(isBeside ? 12 : 12 + 8 + 18) + cardHeight},
      page: {alignItems: 'center', paddingTop: verticalScale(12), pointerEvents: 'box-none'},
      card: {
        width: cardWidth,
        height: cardHeight,
        overflow: 'hidden',
        borderRadius: moderateScale(20),
        backgroundColor: '#1A1A1F',
        boxShadow: '0 16px 40px rgba(0, 0, 0, 0.5)',
      },
      meta: {
        textAlign: 'center',
        // In low windows the line keeps its height and moves towards the card.
        ...(!isBeside && {
          width: cardWidth,
          height: lineHeight,
          marginTop: verticalScale(8 + 18) - lineHeight,
        }),
      },
      texts: {gap: verticalScale(6)},
      controls: {
        width: controls,
        alignItems: 'center',
        gap: verticalScale(20),
        marginTop: isBeside ? 0 : verticalScale(12),
      },
      buttons: {
        width: '100%',
        flexDirection: 'row',
        flexWrap: isBeside ? 'wrap' : 'nowrap',
        alignItems: 'center',
        justifyContent: 'center',
        gap,
      },
      logo: {
        position: 'absolute',
        bottom: (cardHeight * 24) / 543,
        left: (cardWidth * (1 - 174 / 343)) / 2,
        width: (cardWidth * 174) / 343,
        height: (cardHeight * 100) / 543,
      },
      title: {
        position: 'absolute',
        right: (cardWidth * 21.5) / 343,
        bottom: (cardHeight * 32) / 543,
        left: (cardWidth * 21.5) / 343,
        textAlign: 'center',
      },
      fade: {position: 'absolute', right: 0, bottom: 0, left: 0, height: (cardHeight * 190) / 543},
    }),
  };
}
export type CardStyles = ReturnType<typeof createCardStyles>;
