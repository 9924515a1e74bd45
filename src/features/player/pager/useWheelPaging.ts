import {type RefObject} from 'react';
import {type ScrollView} from 'react-native';

/** Only pages in a browser meet a wheel. */
export function useWheelPaging(_list: RefObject<ScrollView | null>, _isEnabled: boolean) {}
