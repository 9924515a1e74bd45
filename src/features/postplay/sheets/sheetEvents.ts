import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {type RecommendedSeries} from '#/core/records/RecommendedSeries';
import {getState} from '#/core/store/appStore';
import {selectorAiServingConfigGroup} from '#/features/library/recommendations/aiSelectors';
import {type FinishRecommendations} from '#/features/library/recommendations/getFinishRecommendations';
import {getPreviewMediaType} from '#/features/library/recommendations/previewCreatives';
import {selectorAiExitResult} from '#/state/library/recommendedSeriesSelectors';

/** Of one opened sheet. */
type SheetFacts = {id: string; place: string; phrase: string};

const describe = (facts: SheetFacts, shown: readonly RecommendedSeries[]) => ({
  ...facts,
  type: 'option',
  ai_result: selectorAiExitResult(getState()) ?? '',
  serving_config: selectorAiServingConfigGroup(getState()),
  media_type: shown.map(({episodeToPlay}) => getPreviewMediaType(episodeToPlay)).join(','),
});

export function logSheetShown(
  facts: SheetFacts,
  {recommendedSeries, contextSeriesId}: FinishRecommendations,
  seriesName = '',
) {
  AnalyticsModule.getInstance().logEvent('question_shown', {
    ...describe(facts, recommendedSeries),
    text: seriesName,
    option: 'play / my list / skip',
    series: recommendedSeries.map(({videoId}) => videoId).join(','),
    context_series_id: contextSeriesId,
  });
}

export type SheetAnswer = 'play' | 'autoplay' | 'my list' | 'skip';

export function logSheetAnswered(
  facts: SheetFacts,
  answer: SheetAnswer,
  selected: RecommendedSeries | undefined,
  index: number,
  answeredAfterMs: number,
) {
  AnalyticsModule.getInstance().logEvent('question_answered', {
    ...describe(facts, selected ? [selected] : []),
    option: answer,
    value: answer,
    text: selected?.originalName || selected?.name || '',
    series_id: selected?.videoId ?? '',
    place_id: String(index + 1),
    time_to_action_ms: String(Math.round(answeredAfterMs)),
  });
}
