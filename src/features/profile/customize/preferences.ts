import {createSelector} from '@reduxjs/toolkit';

import {selectorVisibleTags} from '#/features/catalogue/tags/visibleTags';
import {selectorLanguage} from '#/state/language/languageSelectors';

/** The viewer leaves the choice to the app. */
export const PREFERENCE_ALL_ID = 'all';

export const PREFERENCE_CONTENT_OPTIONS = [
  {id: 'exclusive', titleKey: 'exclusiveTag'},
  {id: 'trending', titleKey: 'trendingTag'},
  {id: 'new', titleKey: 'newTab'},
] as const;

export const PREFERENCE_STYLE_OPTIONS = [
  {id: 'realistic', titleKey: 'realisticTag'},
  {id: 'fantasy', titleKey: 'fantasyTag'},
] as const;

/** The slugs of the catalogue's tags, which know their titles. */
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

/** Set elsewhere: they stay in the record, and nobody sees them here. */
const HIDDEN_PREFERENCE_IDS: readonly string[] = ['general', 'lgbtq'];

type Ids = readonly string[];

export const getShownPreferences = (stored: Ids | null | undefined = []) =>
  (stored ?? []).filter(id => !HIDDEN_PREFERENCE_IDS.includes(id));

export const withHiddenPreferences = (shown: Ids, stored: Ids | null | undefined) => [
  ...shown,
  ...(stored ?? []).filter(id => HIDDEN_PREFERENCE_IDS.includes(id)),
];

/** In the order of the list above; a genre without a title isn't offered. */
export const selectGenreOptions = createSelector(selectorVisibleTags, selectorLanguage, (tags, language) =>
  PREFERENCE_GENRE_IDS.flatMap(id => {
    const tag = tags.find(({tagSlug}) => tagSlug === id);
    const title = tag?.title[language] || tag?.title.en;
    return title ? {id, title} : [];
  }),
);
