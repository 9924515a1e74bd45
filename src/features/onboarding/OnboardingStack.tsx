import {useEffect} from 'react';
import {createNativeStackNavigator} from '@react-navigation/native-stack';

import {useAppStore} from '#/core/store/hooks';
import {useFetchHomeScreen} from '#/features/home/document/useFetchHomeScreen';
import {Navigation} from '#/navigation/Navigation';
import {Onboarding} from '#/navigation/Navigators';
import {type OnboardingStackParams} from '#/navigation/RouteParams';
import {backPress} from '#/platform/back/backPress';
import {selectorOnboardingSeries} from '#/state/library/recommendedSeriesSelectors';

import {OnboardingLoginScreen} from './login/OnboardingLoginScreen';
import {SelectSeriesScreenV2} from './pick/SelectSeriesScreenV2';
import {useLinkedPicks} from './pick/useLinkedPicks';
import {QuestionsScreenV2} from './questions/QuestionsScreenV2';
import {WelcomeScreenV2} from './welcome/WelcomeScreenV2';

const Stack = createNativeStackNavigator<OnboardingStackParams>();

const SCREEN_OPTIONS = {headerShown: false, gestureEnabled: false, animation: 'fade'} as const;

/** The way of a new viewer to the first series. */
export function OnboardingStack() {
  const store = useAppStore();
  // Home is there when the viewer is, and the first question needs the tags that come with it.
  useFetchHomeScreen();
  useLinkedPicks();
  // Whoever told their taste before the app was closed goes on from there.
  const hasAnswered = selectorOnboardingSeries(store.getState()).length > 0;
  return (
    <>
      <StayOpen />
      <Stack.Navigator
        screenOptions={SCREEN_OPTIONS}
        initialRouteName={hasAnswered ? Onboarding.SERIES : Onboarding.WELCOME}
      >
        <Stack.Screen name={Onboarding.WELCOME} component={WelcomeScreenV2} />
        <Stack.Screen name={Onboarding.QUESTIONS} component={QuestionsScreenV2} />
        <Stack.Screen name={Onboarding.LOGIN} component={OnboardingLoginScreen} />
        <Stack.Screen name={Onboarding.SERIES} component={SelectSeriesScreenV2} />
      </Stack.Navigator>
    </>
  );
}

/** A back press never closes the app here. Standing before the screens, this is asked after them. */
function StayOpen() {
  useEffect(() => backPress.subscribe(() => !Navigation.canGoBack()), []);
  return null;
}
