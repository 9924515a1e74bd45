/*
 * Fetches the carousel and popular picks from the AI service and puts both into the asked
 * language.
 */
import {selectorAiRecsSession} from '#/app/state/appSelectors';
import {localizeSeries} from '#/catalogue/rules/localizeSeries';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {type AiMainScreenResult} from '#/core/records/AiMainScreenResult';
import {createRequest} from '#/core/store/createRequest';
import {askAiService} from '#/library/requests/askAiService';

import {getAiMainScreenRecommendedSeriesRequest} from '../state/mainScreenRequests';

/** The series that the recommendation service puts on this viewer's Home. */
export const getAiMainScreenRecommendedSeries = createRequest(
  getAiMainScreenRecommendedSeriesRequest,
  async ({language, trigger, attributes, validateOnly}, {getState}) => {
    // The last argument counts the series in an answer, over both lists.
    const answer = await askAiService<AiMainScreenResult>(
      {engine: 'main_screen', language, attributes, validateOnly},
      trigger,
      ({carousel, popular}) => carousel.length + popular.length,
    );
    const {carousel, popular, aiResult} = answer;
    // The spread comes first, so that the fields below replace those of the answer. Two empty
    // lists are marked 'fallback' whatever the service said; one series in either list keeps its
    // own result. The session is the one current when the answer arrives.
    return {
      ...answer,
      carousel: carousel.map(series => localizeSeries(series, language)),
      popular: popular.map(series => localizeSeries(series, language)),
      aiResult: carousel.length || popular.length ? aiResult : 'fallback',
      fetchedSession: selectorAiRecsSession(getState()),
    };
  },
  {errorId: ErrorIds.mainScreenFetchAiRecommendedSeriesFailed},
);
