import {createSelector} from '@reduxjs/toolkit';

import {getHiddenTagSlugs} from '#/analytics/remoteConfig/remoteConfigGetters';
import {type TagRecord} from '#/core/records/TagRecord';
import {EMPTY_LIST} from '#/core/store/emptyList';
import {type RootState} from '#/core/store/RootState';
import {selectorAllTags} from '#/state/catalogue/tagsSelectors';

/** The genres that a viewer can prefer, by their tags' slugs. */
export const PREFERENCE_GENRE_IDS = [
  'enemiesToLovers',
  'mafia',
  'forbiddenLove',
  'contractMarriage',
  'toxicRelationship',
  'fatedMates',
  'hiddenIdentity',
  'vampire',
  'possessiveLove',
  'ageGap',
  'billionaire',
  'werewolves',
  'highschoolRomance',
  'betrayal',
] as const;

const GENRE_TAG_SLUGS: ReadonlySet<string> = new Set([...PREFERENCE_GENRE_IDS, 'halloween']);

/** Without the tags that configuration hides. */
export const selectorVisibleTags = createSelector(selectorAllTags, tags => {
  const hidden = new Set(getHiddenTagSlugs());
  return tags.filter(({tagSlug}) => !hidden.has(tagSlug));
});

const selectGivenIds = (_: RootState, tagIds?: readonly string[]) => tagIds;

/** In the order of the tag collection. */
export const selectorTagsByIds = createSelector(selectorVisibleTags, selectGivenIds, (tags, tagIds) =>
  tags.filter(({tagId}) => tagIds?.includes(tagId)),
);

/** In the order of the ids. */
export const selectorOrderedTagsByIds = createSelector(
  selectorVisibleTags,
  selectGivenIds,
  (tags, tagIds: readonly string[] = EMPTY_LIST): TagRecord[] =>
    tagIds.flatMap(id => tags.find(({tagId}) => tagId === id) ?? []),
);

export const selectorGenreTags = createSelector(selectorVisibleTags, tags =>
  tags.filter(({tagSlug}) => GENRE_TAG_SLUGS.has(tagSlug)),
);
