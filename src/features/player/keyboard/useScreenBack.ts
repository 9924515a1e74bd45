import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';

import {backPress} from '#/platform/back/backPress';
import {useEscapeHandler} from '#/platform/back/useEscapeHandler';

/**
 * Back and Escape, while the screen is the focused one. It keeps its place in the order of those who are asked: what
 * opens later comes first.
 */
export function useScreenBack(goBack: () => void) {
  const navigation = useNavigation();
  function answer() {
    if (!navigation.isFocused()) return false;
    goBack();
    return true;
  }
  const answerBack = useEffectEvent(answer);
  useEffect(() => backPress.subscribe(() => answerBack()), []);
  useEscapeHandler(answer);
}
