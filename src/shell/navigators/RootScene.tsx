import {useIsFocused} from '@react-navigation/native';
import {type NativeStackNavigationOptions} from '@react-navigation/native-stack';
import {type ReactNode} from 'react';

import {ArrivalShield} from '#/ui/sheets/ArrivalShield';

/** What a screen needs so that those below it stay laid out. The device's stack sees to that itself. */
export const LAYOUT_BELOW_OPTIONS: NativeStackNavigationOptions = {};

export const RootScene = ({children}: {children: ReactNode}) => (
  <>
    {children}
    <ArrivalShield isThere={useIsFocused()} />
  </>
);
