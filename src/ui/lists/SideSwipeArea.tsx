import {View} from 'react-native';

/** Around what is swiped sideways inside pages that are swiped sideways too: the inner one has the finger. */
export const SideSwipeArea = View;
