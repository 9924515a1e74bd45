import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {
  getIsLiveActionAnalyticsParam,
  getSeriesAnalyticsParams,
  getSeriesTypeAnalyticsParam,
} from '#/analytics/seriesParameters';
import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {getState} from '#/core/store/appStore';
import {findSeenPlace, isFarther} from '#/features/library/history/seenPlace';
import {toMilliseconds} from '#/features/playback/events/describeEpisode';
import {openSeries} from '#/navigation/openSeries';

const PLACE = 'Explore';

/** How the viewer came from the clip into its series: by its title, its button, or by itself at the clip's end. */
export type WayIntoSeries = 'for_you_name' | 'for_you_button' | 'for_you_auto';

type Clip = {series: SeriesRecord; episode: EpisodeRecord; index: number; position: number};

/** The series goes on with what the clip shows, to the second, unless the viewer has come farther. */
function findStart({series, episode, position}: Clip, isFinished: boolean) {
  const seen = findSeenPlace(getState(), series.videoId);
  const next = isFinished
    ? {episodeNumber: episode.position + 1, seconds: 0}
    : {episodeNumber: episode.position, seconds: position};
  const isFromClip = isFarther(next, seen);
  return {...(seen && !isFromClip ? seen : next), isFromClip, isNew: !seen};
}

export function goToSeries(clip: Clip, way: WayIntoSeries) {
  const {series, index} = clip;
  const isAuto = way === 'for_you_auto';
  const start = findStart(clip, isAuto);
  reportOpening(clip, way, start);
  openSeries({
    series,
    place: PLACE,
    section: PLACE,
    index,
    option: way,
    startType: isAuto ? 'autoplay' : 'tap',
    ...(start.isFromClip && {order: start.episodeNumber, startPositionSec: start.seconds}),
  });
}

type Start = ReturnType<typeof findStart>;

function reportOpening({series, episode, position}: Clip, way: WayIntoSeries, start: Start) {
  const analytics = AnalyticsModule.getInstance();
  const shared = {place: PLACE, ...getSeriesAnalyticsParams(series)};
  const kind = {
    variant: way,
    episode_number: String(start.episodeNumber),
    series_type: getSeriesTypeAnalyticsParam(series),
    is_live_action: String(getIsLiveActionAnalyticsParam(series)),
  };
  analytics.logEvent('feed_closed', {
    ...shared,
    episode_id: episode.chapterId,
    millisecond_id: toMilliseconds(position),
    feed_item_id: series.id,
  });
  analytics.logEvent('series_open', {...shared, ...kind});
  analytics.logEvent('episode_start', {
    ...shared,
    ...kind,
    option: start.isNew ? 'new_series' : 'episode',
    episode_id: start.episodeNumber === episode.position ? episode.chapterId : '',
    millisecond_id: toMilliseconds(start.seconds),
    action: way === 'for_you_auto' ? 'autoplay' : 'tap',
  });
}
