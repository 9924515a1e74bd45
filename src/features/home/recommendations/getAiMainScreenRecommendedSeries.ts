/*
 * Asks the recommendation service for a viewer's Home and turns its answer into localized cards
 * for the store. The carousel and the popular list take the same path, in the language of the
 * request.
 */
import {ErrorIds} from '#/core/constants/ErrorIds';
import {readList} from '#/core/documents/Shape';
import {type AiMainScreenResult, type AiSeriesCard} from '#/core/records/AiMainScreenResult';
import {seriesCopyShape} from '#/core/records/SeriesRecord';
import {createRequest} from '#/core/store/createRequest';
import {askAiService} from '#/features/library/recommendations/askAiService';
import {selectorAiRecsSession} from '#/state/app/appSelectors';
import {localizeSeries} from '#/state/catalogue/localizeSeries';
import {getAiMainScreenRecommendedSeriesRequest} from '#/state/home/mainScreenRequests';

/** The series that the recommendation service puts on this viewer's Home. */
export const getAiMainScreenRecommendedSeries = createRequest(
  getAiMainScreenRecommendedSeriesRequest,
  async ({language, trigger, attributes, validateOnly}, {getState}) => {
    // The last argument counts the series of both lists in an answer.
    const answer = await askAiService<AiMainScreenResult>(
      {engine: 'main_screen', language, attributes, validateOnly},
      trigger,
      ({carousel, popular}) => carousel.length + popular.length,
    );
    const {carousel, popular, aiResult} = answer;
    const toCards = (series: AiSeriesCard[]) =>
      readList(series, seriesCopyShape).map(one => localizeSeries(one, language));
    // The answer is spread first so that the fields below replace its own. With both lists empty
    // the result is marked fallback, whatever the service said. The session is read after the
    // wait, when the answer has come.
    return {
      ...answer,
      carousel: toCards(carousel),
      popular: toCards(popular),
      aiResult: carousel.length || popular.length ? aiResult : 'fallback',
      fetchedSession: selectorAiRecsSession(getState()),
    };
  },
  {errorId: ErrorIds.mainScreenFetchAiRecommendedSeriesFailed, retries: false},
);
