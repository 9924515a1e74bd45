import {type ScrollViewProps, type ViewStyle} from 'react-native';

const listSnap = {scrollSnapType: 'y mandatory', overscrollBehavior: 'contain'};
// Without the stop a fling passes several pages.
const stop = {scrollSnapAlign: 'start', scrollSnapStop: 'always'};

export const pagingProps: ScrollViewProps = {style: listSnap as ViewStyle};

export const pageSnap = stop as ViewStyle;
