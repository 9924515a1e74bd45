import {isNextGenFlowEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {EContentFlow} from '#/core/records/ContentFlowRecord';
import {type RootState} from '#/core/store/RootState';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {selectorContentFlowState} from '#/state/profile/userSelectors';

export const selectorIsNextGenFlowActive = (state: RootState) =>
  selectorIsRemoteConfigInit(state) && isNextGenFlowEnabled();

/** Who came for other series finds them above the new releases only. */
export const selectorIsAiSeriesSectionOnTop = (state: RootState) =>
  !selectorIsNextGenFlowActive(state) || selectorContentFlowState(state)?.flow === EContentFlow.AiSeries;

export const selectorAiSeriesSectionItems = ({AiSeries: {nextGenChart, series}}: RootState) =>
  nextGenChart.length > 0 ? nextGenChart : series;
