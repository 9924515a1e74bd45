import {useEffect} from 'react';
import {createNativeStackNavigator, type NativeStackNavigationOptions} from '@react-navigation/native-stack';

import {dispatch} from '#/core/store/appStore';
import {lazyScreen} from '#/navigation/lazyScreen';
import {Login} from '#/navigation/Navigators';
import {type LoginStackParams} from '#/navigation/RouteParams';
import {SceneFocus} from '#/navigation/SceneFocus';
import {setCredTemp} from '#/state/identity/authSlice';

const Stack = createNativeStackNavigator<LoginStackParams>();

const LOGIN_SCREEN_OPTIONS: NativeStackNavigationOptions = {
  headerShown: false,
  fullScreenGestureEnabled: false,
};

const loadScreens = () => import('./loginScreens');
const SignInScreen = lazyScreen(async () => (await loadScreens()).SignInScreen);
const SignInWithEmailScreen = lazyScreen(async () => (await loadScreens()).SignInWithEmailScreen);
const ResetPasswordScreen = lazyScreen(async () => (await loadScreens()).ResetPasswordScreen);
const SignUpWithEmailScreen = lazyScreen(async () => (await loadScreens()).SignUpWithEmailScreen);
const SignInEmailVerifyScreen = lazyScreen(async () => (await loadScreens()).SignInEmailVerifyScreen);
const ChoseAccountScreen = lazyScreen(async () => (await loadScreens()).ChoseAccountScreen);

/** Everything about signing in. */
export function LoginStack() {
  // Whoever signs in next may be somebody else.
  useEffect(() => () => void dispatch(setCredTemp(null)), []);
  return (
    <Stack.Navigator
      screenOptions={LOGIN_SCREEN_OPTIONS}
      screenLayout={({children}) => <SceneFocus>{children}</SceneFocus>}
    >
      <Stack.Screen name={Login.SIGN_IN} component={SignInScreen} />
      <Stack.Screen name={Login.EMAIL_SIGN_IN} component={SignInWithEmailScreen} />
      <Stack.Screen name={Login.RESET_PASSWORD} component={ResetPasswordScreen} />
      <Stack.Screen name={Login.EMAIL_SIGN_UP} component={SignUpWithEmailScreen} />
      <Stack.Screen name={Login.EMAIL_VERIFY} component={SignInEmailVerifyScreen} />
      <Stack.Screen name={Login.CHOOSE_ACCOUNT} component={ChoseAccountScreen} />
    </Stack.Navigator>
  );
}
