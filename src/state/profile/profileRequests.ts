import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {defineRequest} from '#/core/store/defineRequest';

export const getSeriesByTagsRequest = defineRequest<
  {tabId: string; tagIds: string[]},
  {tabId: string; series: SeriesRecord[]}
>('profile/getSeriesByTags', 'language');
