import {useEffect, useEffectEvent, useRef} from 'react';
import {useIsFocused, useNavigation} from '@react-navigation/native';

import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {type SignInSuccessHandle, type SignInType} from '#/features/identity/sheets/NewSignInSuccessModal';
import {deviceEvents} from '#/platform/deviceEvents/deviceEvents';
import {selectorIsSignInSuccessModalVisible} from '#/state/app/appSelectors';
import {setTabBarVisible} from '#/state/app/appSlice';

/** Confirms a sign-in that was started from this tab. Gives what the sheet is reached by. */
export function useSignInConfirmation() {
  const dispatch = useAppDispatch();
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

  const isOpen = useAppSelector(selectorIsSignInSuccessModalVisible);
  // A link can lead to another tab meanwhile.
  const isInView = useIsFocused() && isOpen;
  useEffect(() => {
    if (!isInView) return;
    // The tab bar would cover the sheet's end.
    dispatch(setTabBarVisible(false));
    return () => void dispatch(setTabBarVisible(true));
  }, [dispatch, isInView]);

  return sheet;
}
