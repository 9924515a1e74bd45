import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';

import {backPress} from './backPress';
import {useScreenEscapeHandler} from './useScreenEscapeHandler';

/**
 * Back and Escape, while the screen is the focused one. It keeps its place in the order of those who are asked: what
 * opens later comes first.
 */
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
