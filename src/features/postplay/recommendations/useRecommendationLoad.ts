import {useEffect, useRef, useState} from 'react';

import {isDeviceOnline} from '#/core/network/isDeviceOnline';
import {type RecommendedSeries} from '#/core/records/RecommendedSeries';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {getState} from '#/core/store/appStore';
import {useAppDispatch} from '#/core/store/hooks';
import {withoutRemovedSeries} from '#/features/catalogue/series/withoutRemovedSeries';
import {getPostPlayRecommendations} from '#/features/library/recommendations/getPostPlayRecommendations';
import {selectorFinishedSeriesIds} from '#/state/catalogue/seriesSelectors';
import {type PostPlayRecommendations, type PostPlayWishes} from '#/state/library/recommendedSeriesRequests';
import {selectorWatchHistoryIdsObject} from '#/state/library/watchHistorySelectors';

import {type RunningRecommendations} from '../rules/prefetchedRecommendations';

type RecommendationLoad =
  | {status: 'loading'}
  | ({status: 'ready'; pool: readonly RecommendedSeries[]} & Pick<
      PostPlayRecommendations,
      'aiSeriesIds' | 'aiResult'
    >)
  | {status: 'error'; reason: 'all_watched' | 'no_recs' | 'request_failed' | 'offline'};

/** With wishes, whatever the viewer has begun counts as seen. */
function settle(
  {series, aiSeriesIds, aiResult}: PostPlayRecommendations,
  finishedId: string,
  wishes?: PostPlayWishes,
): RecommendationLoad {
  const state = getState();
  const seen = new Set([finishedId, ...selectorFinishedSeriesIds(state)]);
  const history = wishes ? selectorWatchHistoryIdsObject(state) : {};
  const pool = withoutRemovedSeries(series).filter(({videoId}) => !seen.has(videoId) && !history[videoId]);
  if (pool.length) return {status: 'ready', pool, aiSeriesIds, aiResult};
  return {status: 'error', reason: series.length ? 'all_watched' : 'no_recs'};
}

/** What there is to watch next. Only the newest of its requests counts. */
export function useRecommendationLoad(series: SeriesRecord) {
  const dispatch = useAppDispatch();
  const [load, setLoad] = useState<RecommendationLoad>({status: 'loading'});
  const newest = useRef(0);
  const lastWishes = useRef<PostPlayWishes>(undefined);
  useEffect(
    () => () => {
      newest.current += 1;
    },
    [],
  );

  async function start(wishes?: PostPlayWishes, running?: RunningRecommendations) {
    newest.current += 1;
    const number = newest.current;
    lastWishes.current = wishes;
    setLoad({status: 'loading'});
    const end = await (running ?? dispatch(getPostPlayRecommendations({series, postPlay: wishes})));
    const isOnline = await isDeviceOnline();
    if (number !== newest.current) return;
    if (end && getPostPlayRecommendations.fulfilled.match(end))
      return setLoad(settle(end.payload, series.videoId, wishes));
    setLoad({status: 'error', reason: isOnline ? 'request_failed' : 'offline'});
  }
  return {load, start, reload: () => start(lastWishes.current)};
}
