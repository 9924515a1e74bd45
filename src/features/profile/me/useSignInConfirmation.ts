import {useEffect, useEffectEvent, useRef} from 'react';
import {useNavigation} from '@react-navigation/native';

import {useAppSelector} from '#/core/store/hooks';
import {type SignInSuccessHandle, type SignInType} from '#/features/identity/sheets/NewSignInSuccessModal';
import {useHiddenTabBar} from '#/navigation/tabs/useHiddenTabBar';
import {deviceEvents} from '#/platform/deviceEvents/deviceEvents';
import {selectorIsSignInSuccessModalVisible} from '#/state/app/appSelectors';

/** Confirms a sign-in that was started from this tab. Gives what the sheet is reached by. */
export function useSignInConfirmation() {
  const navigation = useNavigation();
  const sheet = useRef<SignInSuccessHandle>(null);

  const confirm = useEffectEvent((type: SignInType) => {
    if (navigation.isFocused()) sheet.current?.present(type);
  });
  useEffect(() => {
    const stopSignIn = deviceEvents.subscribe('signInSuccessful', () => confirm('signIn'));
    const stopSignUp = deviceEvents.subscribe('signUpSuccessful', () => confirm('signUp'));
    return () => {
      stopSignIn();
      stopSignUp();
    };
  }, []);

  useHiddenTabBar(useAppSelector(selectorIsSignInSuccessModalVisible));
  return sheet;
}
