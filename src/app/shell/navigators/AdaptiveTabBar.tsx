import {useEffect, useRef} from 'react';

import {type TabsParams} from '#/app/navigation/RouteParams';
import {NavigationRail} from '#/app/navigation/tabs/NavigationRail';
import {TabBar} from '#/app/navigation/tabs/TabBar';
import {type TabBarContext} from '#/app/navigation/tabs/tabItems';
import {markTabTransitionStarted} from '#/app/navigation/tabs/tabTransition';
import {useIsTabChangeAnimated} from '#/app/navigation/tabs/useIsTabChangeAnimated';
import {setCurrentTab} from '#/app/state/appSlice';
import {ENavLayout} from '#/core/constants/enumerations/ENavLayout';
import {useAppDispatch} from '#/core/store/hooks';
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
