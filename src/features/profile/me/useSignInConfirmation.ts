import {useEffect, useEffectEvent, useRef} from 'react';
import {useNavigation} from '@react-navigation/native';
import {useTranslation} from 'react-i18next';

import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {type SignInSuccessHandle} from '#/features/identity/sheets/NewSignInSuccessModal';
import {deviceEvents} from '#/platform/deviceEvents/deviceEvents';
import {selectorIsSignInSuccessModalVisible} from '#/state/app/appSelectors';
import {setTabBarVisible} from '#/state/app/appSlice';

/** Confirms a sign-in that was started from this tab. Gives what the sheet is reached by. */
export function useSignInConfirmation() {
  const {t} = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const sheet = useRef<SignInSuccessHandle>(null);

  const confirm = useEffectEvent((isNew: boolean) => {
    if (!navigation.isFocused()) return;
    const welcome = {title: t('signUpSuccessful'), description: t('signUpSuccessfulMessage')};
    sheet.current?.onOpen(isNew ? welcome : undefined);
  });
  useEffect(() => {
    const stopSignIn = deviceEvents.subscribe('signInSuccessful', () => confirm(false));
    const stopSignUp = deviceEvents.subscribe('signUpSuccessful', () => confirm(true));
    return () => {
      stopSignIn();
      stopSignUp();
    };
  }, []);

  const isOpen = useAppSelector(selectorIsSignInSuccessModalVisible);
  useEffect(() => {
    if (!isOpen) return;
    // The tab bar would cover the sheet's end.
    dispatch(setTabBarVisible(false));
    return () => void dispatch(setTabBarVisible(true));
  }, [dispatch, isOpen]);

  return sheet;
}
