/** Lengths in milliseconds of timed changes. */
export const durations = {
  quick: 150,
  standard: 250,
  slow: 400,
} as const;

export const PRESS_SCALE = 0.96;
export const HOVER_OPACITY = 0.85;

/** How often a placeholder shimmers: what hasn't come by then is not about to. */
export const PLACEHOLDER_SWEEPS = 20;
