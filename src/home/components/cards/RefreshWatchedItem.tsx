import {useOpenSeries} from '../../hooks/useOpenSeries';
import {HomePoster} from './HomePoster';
import {type SeriesCardProps} from './SeriesCard';
import {WatchedProgress} from './WatchedProgress';

/** A series to go on with. */
export const RefreshWatchedItem = (props: SeriesCardProps) => (
  <HomePoster item={props.item} onPress={useOpenSeries(props)} onFocus={props.onFocus} testID={props.testID}>
    <WatchedProgress seriesId={props.item.videoId} />
  </HomePoster>
);
