import {useAppSelector} from '#/core/store/hooks';
import {selectorSeriesById} from '#/state/catalogue/seriesSelectors';
import {selectorWatchHistoryById} from '#/state/library/watchHistorySelectors';

import {useSeriesTotalEpisodes} from '../teaser/useSeriesTotalEpisodes';
import {PosterProgress} from './PosterProgress';

/** How far the viewer is in a series. */
export function WatchedProgress({seriesId}: {seriesId: string}) {
  const history = useAppSelector(state => selectorWatchHistoryById(state, seriesId));
  const series = useAppSelector(state => selectorSeriesById(state, seriesId));
  const total = useSeriesTotalEpisodes(series, history?.isAlternative);
  return <PosterProgress watchedEpisodes={history?.currentEpisode ?? 0} totalEpisodes={total ?? 0} />;
}
