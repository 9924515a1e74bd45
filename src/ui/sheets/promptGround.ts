/** The windows of prompts, from their upper edge to the screen's lower one. */
export const PROMPT_GROUND_END = '#08081A';
export const PROMPT_GROUND = ['#1C1559', PROMPT_GROUND_END];
