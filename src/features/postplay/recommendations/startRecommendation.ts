import {isAlternativeSeriesEpisodesEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {markSeriesTapStart} from '#/analytics/spans/marks';
import {type PostPlayCard} from '#/core/records/PostPlayCard';
import {getState} from '#/core/store/appStore';
import {Navigation} from '#/navigation/Navigation';
import {Series} from '#/navigation/Navigators';
import {selectorWatchHistoryById} from '#/state/library/watchHistorySelectors';

const PLACE = 'postplay';

/** Without what the next card is: that follows from the one that starts. */
export type CardRun = Omit<PostPlayCard, 'nextIndex' | 'nextCoverUrl'>;

/** Plays a recommendation in place of post-play. Cards that start by themselves go on after it. */
export function startRecommendation(
  run: CardRun,
  index: number,
  startType: 'tap' | 'autoplay',
  startPositionSec: number,
) {
  const series = run.recommendations[index];
  if (!series) return;
  const {videoId} = series;
  const isNew = selectorWatchHistoryById(getState(), videoId) === null;
  const next = startType === 'autoplay' ? run.recommendations[index + 1] : undefined;
  markSeriesTapStart(videoId, PLACE);
  Navigation.replace({
    routeName: Series.PLAYER,
    params: {
      series,
      place: PLACE,
      placeId: index + 1,
      ...(isNew && {order: 1}),
      ...(isNew && !isAlternativeSeriesEpisodesEnabled(videoId) && {startPositionSec}),
      startType,
      ...(run.aiSeriesIds.includes(videoId) && {aiSource: 'finish'}),
      ...(next && {postPlayCard: {...run, nextIndex: index + 1, nextCoverUrl: next.coverUrl}}),
    },
  });
}
