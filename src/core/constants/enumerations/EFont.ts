/** The font faces by the names under which they are loaded. */
export const EFont = {
  Caption5Regular: 'AlbertSans-Regular',
  AlbertSansMedium: 'AlbertSans-Medium',
  Caption5SemiBold: 'AlbertSans-SemiBold',
  Caption5Bold: 'AlbertSans-Bold',
  AlbertSansExtraBold: 'AlbertSans-ExtraBold',
} as const;
export type EFont = (typeof EFont)[keyof typeof EFont];
