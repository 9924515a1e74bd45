import {createSelector} from '@reduxjs/toolkit';

import {getHiddenTagSlugs} from '#/analytics/remoteConfig/remoteConfigGetters';
import {useAppSelector} from '#/core/store/hooks';
import {selectorAllTags} from '#/state/catalogue/tagsSelectors';
import {selectorLanguage} from '#/state/language/languageSelectors';

const selectHiddenTitles = createSelector(selectorAllTags, selectorLanguage, (tags, language) => {
  const hidden = getHiddenTagSlugs();
  const titles = tags
    .filter(({tagSlug}) => hidden.includes(tagSlug))
    .flatMap(({title}) => [title[language] || title.en, title.en]);
  return new Set(titles.filter(title => title !== undefined && title !== ''));
});

/** For tags that come as plain titles: cards, charts and search results. */
export const useHiddenTagTitles = () => useAppSelector(selectHiddenTitles);
