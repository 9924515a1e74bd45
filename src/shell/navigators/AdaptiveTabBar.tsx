import {useEffect, useRef} from 'react';

import {ENavLayout} from '#/core/constants/enumerations/ENavLayout';
import {useAppDispatch} from '#/core/store/hooks';
import {type TabsParams} from '#/navigation/RouteParams';
import {markTabTransitionStarted} from '#/navigation/tabs/tabTransition';
import {useIsTabChangeAnimated} from '#/navigation/tabs/useIsTabChangeAnimated';
import {NavigationRail} from '#/shell/tabBar/NavigationRail';
import {TabBar} from '#/shell/tabBar/TabBar';
import {type TabBarContext} from '#/shell/tabBar/tabItems';
import {setCurrentTab} from '#/state/app/appSlice';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';

import {CURRENT_TABS} from './selectTab';

/** Below the tabs, or beside them where the window has room for a rail. */
export function AdaptiveTabBar(context: TabBarContext) {
  useCurrentTab(context);
  useTransitionMark(context.state.index);
  const {navLayout} = useDimensions();
  return navLayout === ENavLayout.Bar ? (
    <TabBar {...context} />
  ) : (
    <NavigationRail {...context} expanded={navLayout === ENavLayout.RailExpanded} />
  );
}

/** Tabs also change without a press: by the way back, by a link, by the first tab of a run. */
function useCurrentTab({state}: TabBarContext) {
  const dispatch = useAppDispatch();
  const routeName = state.routes[state.index]!.name as keyof TabsParams;
  useEffect(() => void dispatch(setCurrentTab(CURRENT_TABS[routeName])), [dispatch, routeName]);
}

function useTransitionMark(activeIndex: number) {
  const isAnimated = useIsTabChangeAnimated();
  const lastIndex = useRef(activeIndex);
  useEffect(() => {
    if (isAnimated && lastIndex.current !== activeIndex) markTabTransitionStarted();
    lastIndex.current = activeIndex;
  }, [activeIndex, isAnimated]);
}
