/** For regular expressions: a character of the scripts that write words without spaces, many of them in two characters. */
export const UNSPACED = '[\\p{Script=Han}\\p{Script=Hiragana}\\p{Script=Katakana}\\p{Script=Hangul}]';
