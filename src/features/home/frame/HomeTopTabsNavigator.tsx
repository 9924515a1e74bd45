/*
 * Builds Home's top tabs from homeSubTabs once the store knows which are available. Those that
 * remain keep their order, and getInitialSubTab picks the one to open from a pending genre,
 * redirect or creator link. HomeTabBar draws the labels and gets the room props from HomeScreen
 * passed through; HomeTabSceneFreeze wraps each screen.
 */
import {createMaterialTopTabNavigator} from '@react-navigation/material-top-tabs';
import {useTranslation} from 'react-i18next';

import {useAppSelector} from '#/core/store/hooks';
import {type HomeTabsParams} from '#/navigation/RouteParams';
import {
  selectorAvailableHomeTopTabs,
  selectorIsAllServicesInitialized,
  selectorPendingHomeGenre,
  selectorPendingScreenRedirect,
} from '#/state/app/appSelectors';
import {selectorIsKelvoranLinkLandingPending} from '#/state/creator/kelvoranSelectors';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';

import {getInitialSubTab} from './getInitialSubTab';
import {homeSubTabs} from './homeSubTabs';
import {HomeTabBar, type LabelsRoom} from './HomeTabBar';
import {HomeTabSceneFreeze} from './HomeTabSceneFreeze';

const TopTab = createMaterialTopTabNavigator<HomeTabsParams>();

/**
 * A sub-tab is built only when it is needed, and a tap on a label switches without a slide. The
 * scenes are transparent so that HomeScreen's header picture shows through from behind.
 */
const HOME_TOP_TABS_SCREEN_OPTIONS = {
  lazy: true,
  animationEnabled: false,
  sceneStyle: {backgroundColor: 'transparent'},
};

export function HomeTopTabsNavigator(room: LabelsRoom) {
  const {t} = useTranslation();
  const {isLargeScreen} = useDimensions();
  const available = useAppSelector(selectorAvailableHomeTopTabs);
  const genre = useAppSelector(selectorPendingHomeGenre);
  const screen = useAppSelector(selectorPendingScreenRedirect)?.screen;
  const isStarted = useAppSelector(selectorIsAllServicesInitialized);
  // The last hook; all of them must stay above the early return, because React needs the same
  // hooks in every render.
  const isCreatorLinkPending = useAppSelector(selectorIsKelvoranLinkLandingPending);
  // Its first sub-tab is chosen for good when the navigator is built.
  if (!available) return null;
  // A sub-tab without isShown always stays. With neither the KELVORAN nor the MOVIES tab
  // available, five of the seven are left, and POPULAR is still first.
  const subTabs = homeSubTabs.filter(({isShown}) => !isShown || isShown(available));
  const names = subTabs.map(({name}) => name);
  return (
    <TopTab.Navigator
      // Otherwise every new width of a browser's window closes a keyboard, also one on a screen above.
      keyboardDismissMode="on-drag"
      initialRouteName={getInitialSubTab(names, {genre, screen, isCreatorLinkPending})}
      tabBar={props => <HomeTabBar {...props} {...room} />}
      screenLayout={({children}) => <HomeTabSceneFreeze>{children}</HomeTabSceneFreeze>}
      screenOptions={{
        ...HOME_TOP_TABS_SCREEN_OPTIONS,
        swipeEnabled: !isLargeScreen,
        // The neighbours would hold up the first one's start.
        lazyPreloadDistance: isStarted ? 1 : 0,
      }}
    >
      {subTabs.map(({name, label, Screen}) => (
        <TopTab.Screen
          key={name}
          name={name}
          component={Screen}
          options={{tabBarLabel: t(label), tabBarButtonTestID: `home_top_tab_${name.toLowerCase()}`}}
        />
      ))}
    </TopTab.Navigator>
  );
}
