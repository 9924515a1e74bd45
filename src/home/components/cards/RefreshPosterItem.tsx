import {useOpenSeries} from '../../hooks/useOpenSeries';
import {HomePoster} from './HomePoster';
import {type SeriesCardProps} from './SeriesCard';

export const RefreshPosterItem = (props: SeriesCardProps) => (
  <HomePoster
    item={props.item}
    onPress={useOpenSeries(props)}
    onFocus={props.onFocus}
    testID={props.testID}
    badgeSurface={props.badgeSurface}
  />
);
