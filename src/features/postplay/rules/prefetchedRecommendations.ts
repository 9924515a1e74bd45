import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {dispatch} from '#/core/store/appStore';
import {getPostPlayRecommendations} from '#/features/library/recommendations/getPostPlayRecommendations';

export type RunningRecommendations = ReturnType<typeof request>;

const request = (series: SeriesRecord) => dispatch(getPostPlayRecommendations({series, postPlay: {}}));

let held: {seriesId: string; running: RunningRecommendations} | null = null;

/** Asks for what comes next while the last episode still plays. One series at a time. */
export function prefetchPostPlayRecommendations(series: SeriesRecord) {
  if (held?.seriesId === series.videoId) return;
  const prefetch = {seriesId: series.videoId, running: request(series)};
  held = prefetch;
  void prefetch.running.then(end => {
    // Whoever needs it asks anew.
    if (held === prefetch && !(end && getPostPlayRecommendations.fulfilled.match(end))) held = null;
  });
}

/** Hands the request over, once. */
export function takePrefetchedPostPlayRecommendations(seriesId: string) {
  const running = held?.seriesId === seriesId ? held.running : undefined;
  held = null;
  return running;
}
