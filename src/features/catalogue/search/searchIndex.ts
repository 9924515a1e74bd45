import {getRemoveContentData} from '#/analytics/remoteConfig/remoteConfigGetters';
import {AppConstants} from '#/core/constants/AppConstants';
import {ELanguage} from '#/core/constants/enumerations/ELanguage';

/** They have no texts of their own to search. */
const WITHOUT_INDEX: readonly string[] = [ELanguage.Arabic, ELanguage.Hebrew];

/** One index a language. */
export const getSearchIndexName = (language: string) =>
  `series_${WITHOUT_INDEX.includes(language) ? ELanguage.English : language}`;

/** Narrows to series with sound in the language; all of them have the original one. */
export const getDubbedClause = (language?: ELanguage) =>
  language && language !== ELanguage.English ? `byteVideoLangs:"${language}"` : '';

/** Ids and titles come from outside: an unusual one must not change what the filter means. */
export const quote = (text: string) => `"${text.replace(/["\\]/g, '\\$&')}"`;
export const quoteId = (id: string) => (/^[\w-]+$/.test(id) ? id : quote(id));

type Options = {includesStage: boolean; dubbedClause?: string; withAiSeries?: boolean};

export function buildSearchFilters({includesStage, dubbedClause, withAiSeries = false}: Options) {
  const removed = getRemoveContentData().map(id => `NOT id:${quoteId(id)}`);
  return [
    includesStage ? '(status:prod OR status:stage)' : 'status:prod',
    removed.join(' AND '),
    withAiSeries
      ? `(isRemoveContentApp:false OR seriesType:"${AppConstants.AI_SERIES_TYPE}")`
      : 'isRemoveContentApp:false',
    dubbedClause,
  ]
    .filter(Boolean)
    .join(' AND ');
}
