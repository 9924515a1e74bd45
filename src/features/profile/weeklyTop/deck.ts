import {interpolate} from 'react-native-reanimated';

import {horizontalScale} from '#/core/scaling/scaling';

/** Of the card in front. */
export function getDeckCardSize() {
  const width = horizontalScale(200);
  return {width, height: width * 1.5};
}

/** The card in the middle lies in front; two smaller ones look out on each side. */
export const deckLayout = (cardWidth: number) => (position: number) => {
  'worklet';
  const shifts = [-cardWidth + 120, -cardWidth + 160, 0, cardWidth - 160, cardWidth - 120];
  return {
    transform: [
      {translateX: interpolate(position, [-2, -1, 0, 1, 2], shifts)},
      {scale: interpolate(position, [-2, -1, 0, 1, 2], [0.8, 0.9, 1, 0.9, 0.8])},
    ],
    zIndex: Math.round(interpolate(position, [-1, 0, 1], [0, cardWidth, 0])),
    opacity: interpolate(position, [-3, -2, 2, 3], [0, 1, 1, 0]),
  };
};
