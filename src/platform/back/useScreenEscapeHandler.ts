import {useNavigation} from '@react-navigation/native';

import {type EscapeListener} from './escapeStack';
import {useEscapeHandler} from './useEscapeHandler';

/** An escape handler that lets the escape pass while its screen isn't the focused one. */
export function useScreenEscapeHandler(handler: EscapeListener) {
  const navigation = useNavigation();
  useEscapeHandler(() => navigation.isFocused() && handler());
}
