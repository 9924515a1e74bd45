import {type ComponentProps} from 'react';

import {SeriesBlock} from './SeriesBlock';
import {WatchedProgress} from './WatchedProgress';

/** A series to go on with, in the classic look. */
export const SeriesBlockWatched = (props: ComponentProps<typeof SeriesBlock>) => (
  <SeriesBlock {...props}>
    <WatchedProgress seriesId={props.item.videoId} posterWidth={props.coverWidth} />
  </SeriesBlock>
);
