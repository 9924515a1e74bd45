import {type ComponentType, useState} from 'react';
import {DarkTheme, NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';

import {useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {type Feature} from '#/navigation/Feature';
import {Navigation, navigationRef} from '#/navigation/Navigation';
import {Login, Onboarding, Series, Tabs} from '#/navigation/Navigators';
import {type ModalParams, type RootStackParams} from '#/navigation/RouteParams';
import {selectorShowOnboarding} from '#/state/profile/userSelectors';

import {features} from '../features';
import {SplashScreen} from '../start/SplashScreen';
import {useScreensReady} from './lazyScreens';
import {LAYOUT_BELOW_OPTIONS, RootScene} from './RootScene';
import {
  getSeriesRootScreenOptions,
  MODAL_PRESENTATION_OPTIONS,
  ROOT_STACK_SCREEN_OPTIONS,
  TABS_ROOT_SCREEN_OPTIONS,
} from './screenOptions';
import {SeriesStack} from './SeriesStack';
import {TabsNavigator} from './TabsNavigator';

const Stack = createNativeStackNavigator<RootStackParams>();

const {ROOT_ONBOARDING: OnboardingStack, ROOT_LOGIN: LoginStack}: NonNullable<Feature['stacks']> =
  Object.assign({}, ...features.map(({stacks}) => stacks));
const modalScreens = features.flatMap(({screens}) => Object.entries(screens ?? {}));

const navigationTheme = {
  ...DarkTheme,
  colors: {...DarkTheme.colors, background: theme.bgPrimary, card: theme.bgPrimary, primary: theme.bgAccent},
};

const keepRouteName = () => Navigation.updateLastKnownRouteName();

/** The app's one navigation container. */
export function RootNavigation() {
  useScreensReady();
  const [isReady, setIsReady] = useState(false);
  const isOnboarding = useAppSelector(selectorShowOnboarding) && OnboardingStack;

  function handleReady() {
    keepRouteName();
    setIsReady(true);
  }
  return (
    <>
      <NavigationContainer
        ref={navigationRef}
        theme={navigationTheme}
        documentTitle={{enabled: false}}
        onReady={handleReady}
        onStateChange={keepRouteName}
      >
        <Stack.Navigator
          screenOptions={ROOT_STACK_SCREEN_OPTIONS}
          screenLayout={({children}) => <RootScene>{children}</RootScene>}
        >
          {isOnboarding ? (
            <Stack.Screen name={Onboarding.ROOT} component={OnboardingStack} />
          ) : (
            <Stack.Screen name={Tabs.ROOT} component={TabsNavigator} options={TABS_ROOT_SCREEN_OPTIONS} />
          )}
          <Stack.Screen
            name={Series.ROOT}
            component={SeriesStack}
            options={props => ({...getSeriesRootScreenOptions(props), ...LAYOUT_BELOW_OPTIONS})}
          />
          {LoginStack && (
            <Stack.Screen name={Login.ROOT} component={LoginStack} options={LAYOUT_BELOW_OPTIONS} />
          )}
          <Stack.Group screenOptions={{...MODAL_PRESENTATION_OPTIONS, ...LAYOUT_BELOW_OPTIONS}}>
            {modalScreens.map(([name, screen]) => (
              <Stack.Screen key={name} name={name as keyof ModalParams} component={screen as ComponentType} />
            ))}
          </Stack.Group>
        </Stack.Navigator>
      </NavigationContainer>
      <SplashScreen state={isReady ? 'hiding' : 'visible'} />
    </>
  );
}
