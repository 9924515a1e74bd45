/** Greek, and Vietnamese with its tones: the app's font has some of the letters, and words would be drawn in two fonts. */
const LETTERS = /[\u01a0\u01a1\u01af\u01b0\u0370-\u03ff\u1ea0-\u1ef9]/;

export const isOnlyInSystemFont = (text: string) => LETTERS.test(text);
