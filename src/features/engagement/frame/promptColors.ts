/** The windows of prompts, from their upper edge to the screen's lower one. */
export const PROMPT_GROUND = ['#1C1559', '#08081A'];
export const PROMPT_GROUND_BOTTOM = '#08081A';
/** The light along a window's upper edge. */
export const PROMPT_RIM = 'rgba(88, 88, 147, 0.6)';

/** A card that stands out from the ground, and the ring around it. */
export const PROMPT_CARD = ['#2A2178', '#100D36'];
export const PROMPT_CARD_RING = ['rgba(143, 139, 255, 0.75)', 'rgba(143, 139, 255, 0.1)'];
