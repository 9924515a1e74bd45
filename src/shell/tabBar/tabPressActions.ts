import {CommonActions} from '@react-navigation/native';
import {type BottomTabBarProps} from '@react-navigation/bottom-tabs';

import {hapticFeedbackLight} from '#/platform/haptics/hapticFeedback';

type TabRoute = BottomTabBarProps['state']['routes'][number];
type TabPress = Pick<BottomTabBarProps, 'navigation' | 'state'> & {route: TabRoute; focused: boolean};

/** As it is when a finger comes: a tab isn't drawn again for what happens in the others. */
export function findTab(navigation: BottomTabBarProps['navigation'], routeKey: string): TabPress {
  const state = navigation.getState() as BottomTabBarProps['state'];
  const index = state.routes.findIndex(({key}) => key === routeKey);
  return {navigation, state, route: state.routes[index]!, focused: state.index === index};
}

/** What a tab's item does, in the bar and on the rail. Screens scroll up when their own tab is pressed. */
export function pressTab({navigation, state, route, focused}: TabPress) {
  hapticFeedbackLight();
  const event = navigation.emit({type: 'tabPress', target: route.key, canPreventDefault: true});
  if (!focused && !event.defaultPrevented)
    navigation.dispatch({...CommonActions.navigate(route.name, route.params), target: state.key});
}

export function longPressTab({navigation, route}: Pick<TabPress, 'navigation' | 'route'>) {
  hapticFeedbackLight();
  navigation.emit({type: 'tabLongPress', target: route.key});
}
