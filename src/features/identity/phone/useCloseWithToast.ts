import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';
import {useTranslation} from 'react-i18next';

import {type TranslationKey} from '#/translations/TranslationKey';
import {type ToastType} from '#/ui/toasts/ToastType';

import {showToast} from '../showToast';

type CloseRequest = {toastKey: TranslationKey; type?: ToastType};
export type CloseWithToast = (toastKey: TranslationKey, options?: {type?: ToastType}) => void;

/** The way out of the phone screen with a word about what has happened. */
export function useCloseWithToast() {
  const {t} = useTranslation();
  const navigation = useNavigation();
  const [request, setRequest] = useState<CloseRequest>();

  const close = useEffectEvent(({toastKey, type = 'success'}: CloseRequest) => {
    showToast(type, t(toastKey));
    navigation.goBack();
  });
  useEffect(() => {
    if (request) close(request);
  }, [request]);

  const closeWithToast: CloseWithToast = (toastKey, options) =>
    setRequest(old => old ?? {toastKey, ...options});
  return {isClosing: request !== undefined, closeWithToast};
}
