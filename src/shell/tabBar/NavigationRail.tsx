import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {NAVIGATION_RAIL_EXPANDED_WIDTH, NAVIGATION_RAIL_WIDTH} from '#/core/scaling/layoutConstants';
import {Tabs} from '#/navigation/Navigators';

import {MyListRailTooltip} from './MyListRailTooltip';
import {NavigationRailItem} from './NavigationRailItem';
import {RailSelectionIndicator} from './RailSelectionIndicator';
import {getTabItems, type TabBarContext} from './tabItems';
import {useFocusActiveTabShortcut} from './useFocusActiveTabShortcut';

const TOP_GAP = 44;

/** Takes the bar's place in large windows. Its sizes are not scaled. */
export function NavigationRail({expanded, ...context}: TabBarContext & {expanded: boolean}) {
  const activeIndex = context.state.index;
  const {top, bottom} = useSafeAreaInsets();
  const registerItem = useFocusActiveTabShortcut(activeIndex);
  const [itemTops, setItemTops] = useState<Readonly<Record<string, number>>>({});
  const items = getTabItems(context);
  const width = expanded ? NAVIGATION_RAIL_EXPANDED_WIDTH : NAVIGATION_RAIL_WIDTH;
  return (
    <View role="tablist" style={[styles.rail, {width, paddingTop: top + TOP_GAP, paddingBottom: bottom}]}>
      <RailSelectionIndicator
        activeIndex={activeIndex}
        activeItemTop={itemTops[items[activeIndex]!.routeKey]}
        expanded={expanded}
      />
      {items.map((item, index) => {
        const {routeKey, routeName} = item;
        const button = (
          <NavigationRailItem
            ref={registerItem(index)}
            navigation={context.navigation}
            item={item}
            expanded={expanded}
          />
        );
        return (
          <View
            key={routeKey}
            style={routeName === Tabs.MY_LIST && styles.raised}
            onLayout={({nativeEvent: {layout}}) =>
              setItemTops(tops => (tops[routeKey] === layout.y ? tops : {...tops, [routeKey]: layout.y}))
            }
          >
            {routeName === Tabs.MY_LIST ? (
              <MyListRailTooltip itemTop={itemTops[routeKey] ?? 0}>{button}</MyListRailTooltip>
            ) : (
              button
            )}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  // The tooltip's backdrop reaches over the scenes and the other items.
  rail: {gap: 4, backgroundColor: '#0E0E0E', zIndex: 1},
  raised: {zIndex: 1},
});
