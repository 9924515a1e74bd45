import {type RootState} from '#/core/store/RootState';
import {usePageRequest} from '#/features/catalogue/loading/usePageRequest';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {selectorHomeScreenUpdatedAt} from '#/state/home/mainScreenSelectors';
import {selectorLanguage} from '#/state/language/languageSelectors';

import {selectorIsNextGenFlowActive} from './aiSeriesSelectors';
import {getAiSeries, getAiSeriesFetchKey} from './getAiSeries';

/** They come after the home document, which the viewer waits for. */
function selectDueAiSeries(state: RootState) {
  const {isFetching, fetchedDay} = state.AiSeries;
  if (isFetching || !selectorIsRemoteConfigInit(state) || !selectorHomeScreenUpdatedAt(state)) return null;
  const fetchKey = getAiSeriesFetchKey(selectorIsNextGenFlowActive(state));
  return fetchKey === fetchedDay ? null : ['ai series', fetchKey, selectorLanguage(state)].join(' ');
}

/** Has Home's row of series made with AI chosen anew each day. */
export const useAiSeries = () => usePageRequest(selectDueAiSeries, getAiSeries);
