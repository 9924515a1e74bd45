import {createBottomTabNavigator, type BottomTabNavigationOptions} from '@react-navigation/bottom-tabs';
import {useFocusEffect} from '@react-navigation/native';
import {useTranslation} from 'react-i18next';

import {ENavLayout} from '#/core/constants/enumerations/ENavLayout';
import {useAppSelector} from '#/core/store/hooks';
import {HomeScreen} from '#/features/home/frame/HomeScreen';
import {useLeaveHorizontalFormatOnFocus} from '#/features/playback/landscape/useLeaveHorizontalFormatOnFocus';
import {useDeepLinkPlayerRedirect} from '#/navigation/links/useDeepLinkPlayerRedirect';
import {useDeepLinkScreenRedirect} from '#/navigation/links/useDeepLinkScreenRedirect';
import {ROUTE_LABEL_LOCALIZATION_KEYS, Tabs} from '#/navigation/Navigators';
import {type TabsParams} from '#/navigation/RouteParams';
import {
  getTabTransitionOptions,
  markTabTransitionEnded,
  startPendingTabSceneSettle,
  TAB_TRANSITION_SHIFT,
} from '#/navigation/tabs/tabTransition';
import {useIsTabChangeAnimated} from '#/navigation/tabs/useIsTabChangeAnimated';
import {selectorAvailableTabs, selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {MovieFullscreenLayoutHold} from '#/ui/dimensions/MovieFullscreenLayoutHold';
import {useLayoutScale} from '#/ui/styles/useLayoutScale';

import {AdaptiveTabBar} from './AdaptiveTabBar';
import {ExploreScreen, MyListScreen, ProfileScreenV2} from './lazyScreens';
import {selectTab} from './selectTab';
import {inTabScene} from './TabScene';

const Tab = createBottomTabNavigator<TabsParams>();

const Home = inTabScene(HomeScreen);
const Explore = inTabScene(ExploreScreen);
const MyList = inTabScene(MyListScreen);
const Me = inTabScene(ProfileScreenV2);

export function TabsNavigator() {
  useFocusEffect(startPendingTabSceneSettle);
  useDeepLinkPlayerRedirect();
  useDeepLinkScreenRedirect();
  useLeaveHorizontalFormatOnFocus();
  const isConfigured = useAppSelector(selectorIsRemoteConfigInit);
  const availableTabs = useAppSelector(selectorAvailableTabs);
  if (!isConfigured || !availableTabs) return null;
  return (
    <MovieFullscreenLayoutHold>
      <AppTabs hasExplore={availableTabs.exploreTabAvailable} />
    </MovieFullscreenLayoutHold>
  );
}

function AppTabs({hasExplore}: {hasExplore: boolean}) {
  const {t} = useTranslation();
  const hasRail = useDimensions().navLayout !== ENavLayout.Bar;
  const getTransitionOptions = useTransitionOptions(hasRail);
  return (
    <Tab.Navigator
      initialRouteName={Tabs.HOME}
      detachInactiveScreens={false}
      tabBar={props => <AdaptiveTabBar {...props} />}
      screenOptions={({navigation}) => ({
        headerShown: false,
        // The same for the bar, which lies over the scenes: another place would take them out and put them back.
        tabBarPosition: 'left',
        freezeOnBlur: false,
        ...getTransitionOptions(navigation.isFocused()),
      })}
      screenListeners={({navigation, route}) => ({
        tabPress: () => selectTab(route.name),
        transitionEnd: () => navigation.isFocused() && markTabTransitionEnded(),
      })}
    >
      <Tab.Screen
        name={Tabs.HOME}
        component={Home}
        options={{tabBarLabel: t(ROUTE_LABEL_LOCALIZATION_KEYS.HOME)}}
      />
      {hasExplore && (
        <Tab.Screen name={Tabs.EXPLORE} component={Explore} options={{tabBarLabel: t('shorts')}} />
      )}
      <Tab.Screen
        name={Tabs.MY_LIST}
        component={MyList}
        options={{tabBarLabel: t(ROUTE_LABEL_LOCALIZATION_KEYS.MY_LIST)}}
      />
      <Tab.Screen
        name={Tabs.ME}
        component={Me}
        options={{tabBarLabel: t(ROUTE_LABEL_LOCALIZATION_KEYS.ME)}}
      />
    </Tab.Navigator>
  );
}

function useTransitionOptions(isVertical: boolean) {
  const isAnimated = useIsTabChangeAnimated();
  const {horizontal} = useLayoutScale();
  return (isActiveTab: boolean): BottomTabNavigationOptions =>
    isAnimated
      ? getTabTransitionOptions({
          isActiveTab,
          isVertical,
          shift: TAB_TRANSITION_SHIFT * horizontal,
        })
      : {};
}
