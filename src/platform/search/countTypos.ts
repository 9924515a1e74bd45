import {UNSPACED} from '../text/unspacedScripts';

const ONE_TYPO_FROM = 4;
const TWO_TYPOS_FROM = 8;
/** Such a word may stand anywhere. */
const UNSPACED_WORD = new RegExp(`^${UNSPACED}+$`, 'u');

/**
 * How many letters are missing, wrong, too many or exchanged until the candidate begins with the word. Infinity when
 * there are more than a word of its length may have.
 */
export function countTypos(word: string, candidate: string) {
  if (candidate.startsWith(word) || (UNSPACED_WORD.test(word) && candidate.includes(word))) return 0;
  const allowed = word.length >= TWO_TYPOS_FROM ? 2 : word.length >= ONE_TYPO_FROM ? 1 : 0;
  // Almost nobody mistakes the first letter.
  if (!allowed || word[0] !== candidate[0]) return Infinity;
  const letters = candidate.slice(0, word.length + allowed);
  let beforeLast: number[] = [];
  let last = Array.from({length: letters.length + 1}, (_, index) => index);
  for (let row = 1; row <= word.length; row++) {
    const next = [row];
    for (let column = 1; column <= letters.length; column++) {
      const isSame = word[row - 1] === letters[column - 1];
      const isExchanged = word[row - 1] === letters[column - 2] && word[row - 2] === letters[column - 1];
      next[column] = Math.min(
        next[column - 1]! + 1,
        last[column]! + 1,
        last[column - 1]! + (isSame ? 0 : 1),
        isExchanged ? beforeLast[column - 2]! + 1 : Infinity,
      );
    }
    [beforeLast, last] = [last, next];
  }
  const typos = Math.min(...last);
  return typos <= allowed ? typos : Infinity;
}
