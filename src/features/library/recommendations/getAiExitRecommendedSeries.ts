import {ErrorIds} from '#/core/constants/ErrorIds';
import {readList} from '#/core/documents/Shape';
import {type RecommendedSeries, recommendedSeriesShape} from '#/core/records/RecommendedSeries';
import {createRequest} from '#/core/store/createRequest';
import {localizeSeries} from '#/state/catalogue/localizeSeries';
import {
  type AiExitResult,
  getAiExitRecommendedSeriesRequest,
} from '#/state/library/recommendedSeriesRequests';

import {askAiService} from './askAiService';
import {isPreviewCreativesOn} from './isPreviewCreativesOn';

type Answer = {
  series?: RecommendedSeries[];
  attributionToken?: string;
  aiResult: AiExitResult;
  rewritesFiltered?: number;
};

/** What to offer to a viewer who has finished a series. */
export const getAiExitRecommendedSeries = createRequest(
  getAiExitRecommendedSeriesRequest,
  async ({trigger, ...asked}, {getState}) => {
    const {
      series = [],
      attributionToken = null,
      aiResult,
    } = await askAiService<Answer>(
      {engine: 'exit', ...asked, previewCreatives: isPreviewCreativesOn(getState()) || undefined},
      trigger,
      answer => answer.series?.length ?? 0,
    );
    return {
      series: readList(series, recommendedSeriesShape).map(one => localizeSeries(one, asked.language)),
      attributionToken,
      aiResult: series.length ? aiResult : ('fallback' as const),
    };
  },
  {errorId: ErrorIds.recommendedSeriesGetAiRecommendedSeriesFailed, retries: false},
);
