import {type BottomTabBarProps} from '@react-navigation/bottom-tabs';

export type TabBarContext = Pick<BottomTabBarProps, 'state' | 'navigation' | 'descriptors'>;

export type TabItem = {routeKey: string; routeName: string; label: string; focused: boolean};

/** The navigator's routes as the bar and the rail show them. */
export const getTabItems = ({state, descriptors}: TabBarContext) =>
  state.routes.map(({key, name}, index): TabItem => {
    const {tabBarLabel, title} = descriptors[key]!.options;
    return {
      routeKey: key,
      routeName: name,
      label: typeof tabBarLabel === 'string' ? tabBarLabel : (title ?? name),
      focused: state.index === index,
    };
  });
