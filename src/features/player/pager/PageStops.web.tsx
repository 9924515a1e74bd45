import {type CSSProperties} from 'react';

type Props = {count: number};

// Without the stop a fling passes several pages.
const STOP: CSSProperties = {flex: 1, scrollSnapAlign: 'start', scrollSnapStop: 'always'};

/**
 * Where a browser's list comes to rest: one for each page, built or not. After a layout Safari returns to the stop of
 * the same number, so none may come or go with the pages.
 */
export const PageStops = ({count}: Props) =>
  Array.from({length: count}, (_, index) => <div key={index} style={STOP} />);
