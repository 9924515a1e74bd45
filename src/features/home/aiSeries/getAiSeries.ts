import {AppConstants} from '#/core/constants/AppConstants';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {getToday} from '#/core/constants/time';
import {createRequest} from '#/core/store/createRequest';
import {readSeries, released} from '#/features/catalogue/series/readSeries';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {localizeSeries} from '#/state/catalogue/localizeSeries';
import {type AiSeriesResult, getAiSeriesRequest} from '#/state/library/aiSeriesRequests';
import {selectorLanguage} from '#/state/language/languageSelectors';

import {readChart} from '../ranking/getTopChartSeries';
import {selectorIsNextGenFlowActive} from './aiSeriesSelectors';

const MAX_SERIES = 20;

/** An answer serves for a day, and for one flow. */
export const getAiSeriesFetchKey = (isNextGen: boolean) => getToday() + (isNextGen ? '_next_gen' : '');

async function readNextGenChart(language: string) {
  try {
    return (await readChart('nextGenSection/chart/data')).map(entry => localizeSeries(entry, language));
  } catch (error) {
    crashReporter.recordError(error, ErrorIds.aiSeriesGetNextGenChartFailed);
    return [];
  }
}

/** Series made with AI; in the new flow their chart, where there is one. */
export const getAiSeries = createRequest<void, AiSeriesResult>(
  getAiSeriesRequest,
  async (_, {getState}) => {
    const language = selectorLanguage(getState());
    const isNextGen = selectorIsNextGenFlowActive(getState());
    const fetchKey = getAiSeriesFetchKey(isNextGen);
    const nextGenChart = isNextGen ? await readNextGenChart(language) : [];
    if (nextGenChart.length > 0) return {series: [], nextGenChart, fetchKey};
    const isAiSeries = {fieldPath: 'seriesType', opStr: '==', value: AppConstants.AI_SERIES_TYPE} as const;
    const series = await readSeries({
      filters: [released, isAiSeries],
      limit: MAX_SERIES,
      language,
      includesUnlisted: true,
    });
    return {series, nextGenChart, fetchKey};
  },
  {errorId: ErrorIds.aiSeriesGetAiSeriesFailed, retries: false},
);
