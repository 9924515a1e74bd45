import {dispatch, getState} from '#/core/store/appStore';
import {getAiMainScreenRecommendedSeries} from '#/features/home/recommendations/getAiMainScreenRecommendedSeries';
import {selectorAiUserAttributes} from '#/features/library/recommendations/aiSelectors';
import {getAiExitRecommendedSeries} from '#/features/library/recommendations/getAiExitRecommendedSeries';
import {showSystemAlert} from '#/platform/alert/systemAlert';
import {selectorAiMainScreenSeries} from '#/state/home/mainScreenSelectors';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {selectorRecommendedSeries} from '#/state/library/recommendedSeriesSelectors';

const NAMED = 3;

/** Asks for the series that the recommendation service puts on Home, and tells what came. */
export async function recommendForHome() {
  const state = getState();
  const end = await dispatch(
    getAiMainScreenRecommendedSeries({
      language: selectorLanguage(state),
      attributes: selectorAiUserAttributes(state),
      trigger: 'new_session',
    }),
  );
  if (!end || !getAiMainScreenRecommendedSeries.fulfilled.match(end)) {
    const reason = end && getAiMainScreenRecommendedSeries.rejected.match(end) ? end.payload : '';
    return showSystemAlert({title: 'AI Main Screen failed', message: reason || 'Unknown error'});
  }
  const {aiResult, servingConfig = '', carousel, popular} = end.payload;
  const series = [...carousel, ...popular];
  const lines = [
    `aiResult: ${aiResult}`,
    `servingConfig: ${servingConfig}`,
    `series: ${series.length}`,
    'first names:',
    ...series.slice(0, NAMED).map(({originalName, name}) => originalName || name),
  ];
  return showSystemAlert({title: 'AI Main Screen refreshed', message: lines.join('\n')});
}

/** Asks for what would be offered to a viewer who has finished a series. */
export function recommendAfterExit() {
  const state = getState();
  const finished = selectorAiMainScreenSeries(state)[0] ?? selectorRecommendedSeries(state)[0];
  if (finished)
    return dispatch(
      getAiExitRecommendedSeries({
        finishedSeriesId: finished.videoId,
        language: selectorLanguage(state),
        trigger: 'exit_player',
      }),
    );
  return showSystemAlert({
    title: 'AI: Exit Recommendations',
    message:
      'No series available in store. Run "AI: Main Screen Recommendations" first, or open any series to populate recommendations.',
  });
}
