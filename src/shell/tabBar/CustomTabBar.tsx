/*
 * Chooses between the two bar designs, gives the bar its height and bottom padding, and works out
 * where the centre of the My List tab lies for the tooltip wrapped around it. The height also goes
 * to the store, from which MyListTabTooltip reads it back to place its backdrop.
 */
import {useEffect} from 'react';
import {View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ETabBarVariant} from '#/core/constants/enumerations/ETabBarVariant';
import {useAppDispatch} from '#/core/store/hooks';
import {Tabs} from '#/navigation/Navigators';
import {setBottomTabBarHeight} from '#/state/app/appSlice';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useStyles} from '#/ui/styles/useStyles';

import {ClassicTabBar} from './ClassicTabBar';
import {MyListTabTooltip} from './MyListTabTooltip';
import {PillTabBar} from './PillTabBar';
import {
  getPillTabBarLayout,
  getTabBarBottomPadding,
  getTabBarHeight,
  type PillLook,
} from './pillTabBarLayout';
import {type TabBarContext} from './tabItems';

type Props = TabBarContext & {variant: ETabBarVariant; look: PillLook};

/** The bottom tab bar, in its classic or in its floating design. */
export function CustomTabBar({variant, look, ...context}: Props) {
  const {routes} = context.state;
  const dispatch = useAppDispatch();
  const {width} = useDimensions();
  const insets = useSafeAreaInsets();
  const height = useStyles(getTabBarHeight, insets, variant);
  const paddingBottom = useStyles(getTabBarBottomPadding, insets, variant);
  const layout = useStyles(getPillTabBarLayout, width, routes.length, look);
  const isPill = variant === ETabBarVariant.B;

  // `void` keeps the effect from returning dispatch's result, which React would take for a cleanup
  // function.
  useEffect(() => void dispatch(setBottomTabBarHeight(height)), [dispatch, height]);

  const myListIndex = routes.findIndex(({name}) => name === Tabs.MY_LIST);
  // The half step leads to the tab's middle: with a classic bar 400 wide, 5 routes and index 3, it
  // is 80 * 3.5 = 280.
  const myListCenterX = isPill
    ? layout.pillLeft + layout.rowInset + layout.step * (myListIndex + 0.5)
    : (width / routes.length) * (myListIndex + 0.5);
  return (
    <MyListTabTooltip tabCenterX={myListCenterX}>
      <View style={{height, paddingBottom}}>
        {isPill ? <PillTabBar {...context} look={look} layout={layout} /> : <ClassicTabBar {...context} />}
      </View>
    </MyListTabTooltip>
  );
}
