import {type TagRecord} from '#/core/records/TagRecord';

const normalize = (text: string) => text.toLowerCase().replace(/[\s_-]/g, '');

/** A campaign's genre, words joined by "_", may say more than the tag: the longest run of first words counts. */
export function findTagByLinkCandidate(tags: readonly TagRecord[] | undefined, candidate: string) {
  const words = candidate.split('_');
  for (let count = words.length; count > 0; count--) {
    const wanted = normalize(words.slice(0, count).join(''));
    const tag = wanted && tags?.find(({tagSlug}) => tagSlug && normalize(tagSlug) === wanted);
    if (tag) return tag;
  }
  return undefined;
}
