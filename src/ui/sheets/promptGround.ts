/** The windows of prompts, from their upper edge to the screen's lower one. */
export const PROMPT_GROUND_END = '#08081A';
export const PROMPT_GROUND = ['#1C1559', PROMPT_GROUND_END];
/** The light along their upper edge. */
export const PROMPT_RIM = 'rgba(88, 88, 147, 0.6)';
