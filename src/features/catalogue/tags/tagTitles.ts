import {createSelector} from '@reduxjs/toolkit';

import {getHiddenTagSlugs} from '#/analytics/remoteConfig/remoteConfigGetters';
import {selectorAllTags} from '#/state/catalogue/tagsSelectors';
import {selectorLanguage} from '#/state/language/languageSelectors';

/** What a tag is called in the viewer's language, by its id and by its title in any language. Null: hidden. */
export type TagTitles = ReadonlyMap<string, string | null>;

export const selectTagTitles = createSelector(
  selectorAllTags,
  selectorLanguage,
  (tags, language): TagTitles => {
    const hidden = getHiddenTagSlugs();
    const titles = new Map<string, string | null>();
    for (const {tagId, tagSlug, title} of tags) {
      const shown = hidden.includes(tagSlug) ? null : title[language] || title.en || null;
      for (const name of [tagId, ...Object.values(title)]) if (name) titles.set(name, shown);
    }
    return titles;
  },
);
