export const BADGE_RED = '#E40A13';
export const BADGE_WHITE = '#FFFFFF';
export const BADGE_TEXT_DARK = '#000000';
export const BADGE_TEXT_LIGHT = '#FFFFFF';

export const INNER_GOLD = '#FAE882';
export const INNER_RED = '#F66262';
export const INNER_WHITE = '#E0E0E0';
export const INNER_GOLD_FADE = [INNER_GOLD, 'rgba(250, 232, 130, 0)'];
export const INNER_RED_FADE = [INNER_RED, 'rgba(246, 98, 98, 0)'];
export const INNER_WHITE_FADE = [INNER_WHITE, 'rgba(224, 224, 224, 0)'];

export const BADGE_GOLD_GRADIENT = ['#E3900A', '#FBF999', '#CC7F03'];
export const REFRESH_GOLD_GRADIENT = ['#E3900A', '#FBF999', '#E2B94A'];
export const REFRESH_GOLD_GRADIENT_LOCATIONS = [0, 0.676, 1];

export const BADGE_LARGE_SCALE = 1.7;
export const BADGE_LARGE_SIDE_SCALE = 2.2;
