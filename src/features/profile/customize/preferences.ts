import {createSelector} from '@reduxjs/toolkit';

import {PREFERENCE_GENRE_IDS, selectorVisibleTags} from '#/features/catalogue/tags/visibleTags';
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

/** Set elsewhere: they stay in the record, and nobody sees them here. */
const HIDDEN_PREFERENCE_IDS: readonly string[] = ['general', 'lgbtq'];

type Ids = readonly string[];

export const getShownPreferences = (stored: Ids | null | undefined = []) =>
  (stored ?? []).filter(id => !HIDDEN_PREFERENCE_IDS.includes(id));

export const withHiddenPreferences = (shown: Ids, stored: Ids | null | undefined) => [
  ...shown,
  ...(stored ?? []).filter(id => HIDDEN_PREFERENCE_IDS.includes(id)),
];

/** In the order of the known genres; one without a title isn't offered. */
export const selectGenreOptions = createSelector(selectorVisibleTags, selectorLanguage, (tags, language) =>
  PREFERENCE_GENRE_IDS.flatMap(id => {
    const tag = tags.find(({tagSlug}) => tagSlug === id);
    const title = tag?.title[language] || tag?.title.en;
    return title ? {id, title} : [];
  }),
);
