import {type ViewStyle} from 'react-native';

import {useNavigationBarInset} from '#/ui/dimensions/useNavigationBarInset';

/** For the ring around what is focused. */
const RING = 8;

/**
 * For a list's `overrideProps`: what the keyboard reaches is scrolled clear of the bars that lie over the list. Only
 * a browser heeds it.
 */
export function useFocusRoom(headerHeight = 0) {
  const {bottomInset} = useNavigationBarInset();
  const room = {scrollPaddingTop: headerHeight + RING, scrollPaddingBottom: bottomInset + RING};
  return {style: room as ViewStyle};
}
