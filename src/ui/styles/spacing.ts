/** The spacing scale in design units, for `horizontalScale` and `verticalScale`. */
export const spacing = {
  hairline: 2,
  tight: 4,
  small: 8,
  medium: 12,
  /** The side padding of screens. */
  screen: 16,
  large: 24,
  huge: 32,
} as const;

export const radii = {
  small: 6,
  medium: 8,
  large: 12,
  sheet: 24,
} as const;
