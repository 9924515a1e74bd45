import {ErrorIds} from '#/core/constants/ErrorIds';
import {type AiMainScreenResult} from '#/core/records/AiMainScreenResult';
import {createRequest} from '#/core/store/createRequest';
import {askAiService} from '#/features/library/recommendations/askAiService';
import {selectorAiRecsSession} from '#/state/app/appSelectors';
import {localizeSeries} from '#/state/catalogue/localizeSeries';
import {getAiMainScreenRecommendedSeriesRequest} from '#/state/home/mainScreenRequests';

/** The series that the recommendation service puts on this viewer's Home. */
export const getAiMainScreenRecommendedSeries = createRequest(
  getAiMainScreenRecommendedSeriesRequest,
  async ({language, trigger, attributes, validateOnly}, {getState}) => {
    const answer = await askAiService<AiMainScreenResult>(
      {engine: 'main_screen', language, attributes, validateOnly},
      trigger,
      ({carousel, popular}) => carousel.length + popular.length,
    );
    const {carousel, popular, aiResult} = answer;
    return {
      ...answer,
      carousel: carousel.map(series => localizeSeries(series, language)),
      popular: popular.map(series => localizeSeries(series, language)),
      aiResult: carousel.length || popular.length ? aiResult : 'fallback',
      fetchedSession: selectorAiRecsSession(getState()),
    };
  },
  {errorId: ErrorIds.mainScreenFetchAiRecommendedSeriesFailed, retries: false},
);
