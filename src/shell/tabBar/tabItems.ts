import {type BottomTabBarProps} from '@react-navigation/bottom-tabs';

import {longPressTab, pressTab} from './tabPressActions';

export type TabBarContext = Pick<BottomTabBarProps, 'state' | 'navigation' | 'descriptors'>;

export type TabItem = ReturnType<typeof getTabItems>[number];

/** The navigator's routes as the bar and the rail show them. */
export const getTabItems = ({state, navigation, descriptors}: TabBarContext) =>
  state.routes.map((route, index) => {
    const focused = state.index === index;
    const {tabBarLabel, title} = descriptors[route.key]!.options;
    return {
      key: route.key,
      routeName: route.name,
      focused,
      label: typeof tabBarLabel === 'string' ? tabBarLabel : (title ?? route.name),
      testID: `${route.name.toLowerCase()}_tab`,
      press: () => pressTab({navigation, state, route, focused}),
      longPress: () => longPressTab({navigation, route}),
    };
  });
