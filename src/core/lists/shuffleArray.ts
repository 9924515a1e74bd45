import {random} from '#/platform/random/random';

/** A copy in random order. */
export function shuffleArray<Item>(items: readonly Item[]) {
  const shuffled = [...items];
  for (let last = shuffled.length - 1; last > 0; last--) {
    const picked = Math.floor(random() * (last + 1));
    [shuffled[last], shuffled[picked]] = [shuffled[picked] as Item, shuffled[last] as Item];
  }
  return shuffled;
}
