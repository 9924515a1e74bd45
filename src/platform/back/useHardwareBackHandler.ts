import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';

import {backPress} from './backPress';
import {useScreenEscapeHandler} from './useScreenEscapeHandler';

/** Runs the handler in place of the system's way back while its screen is the focused one. */
export function useHardwareBackHandler(handler: () => void) {
  const navigation = useNavigation();
  const handleBack = useEffectEvent(() => {
    if (!navigation.isFocused()) return false;
    handler();
    return true;
  });
  useEffect(() => backPress.subscribe(() => handleBack()), []);
  useScreenEscapeHandler(() => {
    handler();
    return true;
  });
}
