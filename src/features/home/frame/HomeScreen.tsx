import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {type NavigationState, type PartialState, useNavigationState} from '@react-navigation/native';
import Animated from 'react-native-reanimated';

import {Tabs} from '#/navigation/Navigators';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {HeaderPicture} from '#/ui/media/HeaderPicture';
import {SheetHost} from '#/ui/sheets/SheetHost';
import {useStyles} from '#/ui/styles/useStyles';

import {useHomeLoads} from '../document/useHomeLoads';
import {getHomeSearchRoom, isHomeHeaderWide} from './homeFrame';
import {HomeTopTabsNavigator} from './HomeTopTabsNavigator';
import {SearchBar} from './SearchBar';
import {useTopSeriesNames} from './useTopSeriesNames';

type State = NavigationState | PartialState<NavigationState>;

/** The Home tab: the sub-tabs, with the search field over them. */
export function HomeScreen() {
  useHomeLoads();
  const topSeriesNames = useTopSeriesNames();
  const [labelsWidth, setLabelsWidth] = useState(0);
  const roomForLabels = useStyles(getRoomForLabels, useDimensions().contentWidthWithoutRail);
  const isSearchSmall = labelsWidth > roomForLabels;
  const isOnFirstSubTab = useNavigationState(isFirstSubTabFocused);
  return (
    <SheetHost>
      {/* A layer of its own: else Android draws the header over the sheets. */}
      <View collapsable={false} style={styles.screen} testID="home_screen">
        <Animated.View style={[styles.gradient, fade, {opacity: isOnFirstSubTab ? 0 : 1}]}>
          <HeaderPicture />
        </Animated.View>
        {/* Before what it lies over: the keyboard comes to it first. */}
        <View style={styles.header}>
          <SearchBar topSeriesNames={topSeriesNames} isSmall={isSearchSmall} />
        </View>
        <HomeTopTabsNavigator isSearchSmall={isSearchSmall} onLabelsWidth={setLabelsWidth} />
      </View>
    </SheetHost>
  );
}

/** Beside the whole search field; above the labels it takes nothing from them. */
const getRoomForLabels = (width: number) =>
  isHomeHeaderWide() ? width - getHomeSearchRoom(false) : Infinity;

/** The first one has a hero of its own at its top. */
function isFirstSubTabFocused({routes}: State) {
  const subTabs = routes.find(({name}) => name === Tabs.HOME)?.state;
  return (subTabs?.index ?? 0) === 0;
}

const fade = {transitionProperty: 'opacity', transitionDuration: 300} as const;

const styles = StyleSheet.create({
  screen: {flex: 1},
  gradient: {position: 'absolute', top: -20, left: 0, right: 0, height: 160, pointerEvents: 'none'},
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 30,
    flexDirection: 'row',
    alignItems: 'flex-end',
    pointerEvents: 'box-none',
  },
});
