import {HomePoster} from './HomePoster';
import {type SeriesCardProps} from './SeriesCardProps';
import {WatchedProgress} from './WatchedProgress';

/** A series to go on with. */
export const RefreshWatchedItem = (card: SeriesCardProps) => (
  <HomePoster {...card}>
    <WatchedProgress seriesId={card.item.videoId} />
  </HomePoster>
);
