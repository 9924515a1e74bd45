const LIMIT = 170;
/** Kept free for the word that shows the rest. */
const SPARE = 25;
const DOTS = '... ';

/** The beginning of a long text, or nothing for one that stands whole. */
export function shortenDescription(text: string, more: string, less: string) {
  if (text.length <= LIMIT) return null;
  const wordLength = DOTS.length + 1 + Math.max(more.length, less.length);
  return text.slice(0, LIMIT - wordLength - SPARE) + DOTS;
}
