import {type ViewStyle} from 'react-native';

import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {getGradientBackgroundStyle} from '#/ui/effects/gradientBackgroundStyle';
import {getLinearGradientBackground} from '#/ui/effects/linearGradient';

import {
  BADGE_GOLD_GRADIENT,
  BADGE_RED,
  BADGE_WHITE,
  INNER_GOLD_FADE,
  INNER_RED_FADE,
  INNER_WHITE_FADE,
  REFRESH_GOLD_GRADIENT,
  REFRESH_GOLD_GRADIENT_LOCATIONS,
} from './badgePalette';

export type BadgeFill = 'white' | 'red' | 'gold' | 'refreshGold';

const LEFT = {x: 0, y: 0};
const RIGHT = {x: 1, y: 0};
const SHEEN = 'linear-gradient(rgba(255, 255, 255, 0.2), rgba(255, 255, 255, 0.2))';

const GOLD = getLinearGradientBackground({colors: BADGE_GOLD_GRADIENT, start: LEFT, end: RIGHT});
const REFRESH_GOLD = getLinearGradientBackground({
  colors: REFRESH_GOLD_GRADIENT,
  locations: REFRESH_GOLD_GRADIENT_LOCATIONS,
  start: LEFT,
  end: RIGHT,
});

const fills: Record<BadgeFill, {light: string[]; color?: string; layers?: string}> = {
  white: {light: INNER_WHITE_FADE, color: BADGE_WHITE},
  red: {light: INNER_RED_FADE, color: BADGE_RED},
  gold: {light: INNER_GOLD_FADE, layers: GOLD},
  refreshGold: {light: INNER_GOLD_FADE, layers: `${SHEEN}, ${REFRESH_GOLD}`},
};

/** Posters have up to two badges each: all that a badge has under its text is one view's background. */
export function getBadgeGround(fill: BadgeFill, scale = 1): ViewStyle {
  const {light, color, layers} = fills[fill];
  const edge = (side: string, unit: number) =>
    `linear-gradient(to ${side}, ${light[0]} ${unit / 2}px, ${light[1]} ${unit * 2.5}px)`;
  const edges = `${edge('right', horizontalScale(scale))}, ${edge('bottom', verticalScale(scale))}`;
  return {backgroundColor: color, ...getGradientBackgroundStyle(layers ? `${edges}, ${layers}` : edges)};
}
