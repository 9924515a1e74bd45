import {type PressableProps} from 'react-native';

/** `hitSlop` itself does it here. */
export const TouchMargin = (_props: {hitSlop: PressableProps['hitSlop']}) => null;
