import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ENavLayout} from '#/core/constants/enumerations/ENavLayout';
import {useAppSelector} from '#/core/store/hooks';
import {selectorBottomTabBarHeight} from '#/state/app/appSelectors';

import {useDimensions} from './DimensionsContext';

/** What a list in the tabs keeps free below its last row. */
export function useNavigationBarInset() {
  const {navLayout} = useDimensions();
  const tabBarHeight = useAppSelector(selectorBottomTabBarHeight);
  const {bottom} = useSafeAreaInsets();
  return {bottomInset: navLayout === ENavLayout.Bar ? tabBarHeight : bottom};
}
