/** A card that stands out from the ground, and the ring around it. */
export const PROMPT_CARD = ['#2A2178', '#100D36'];
export const PROMPT_CARD_RING = ['rgba(143, 139, 255, 0.75)', 'rgba(143, 139, 255, 0.1)'];
