import {type ScrollViewProps} from 'react-native';

/** One page a swipe, however fast it is. */
export const pagingProps: ScrollViewProps = {pagingEnabled: true};
