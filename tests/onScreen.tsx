import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {type Store} from '@reduxjs/toolkit';
import {type PropsWithChildren} from 'react';
import {Provider} from 'react-redux';

import {DimensionsProvider} from '#/ui/dimensions/DimensionsProvider';
import {SheetHost} from '#/ui/sheets/SheetHost';

const Stack = createNativeStackNavigator();

/** For `render` and `renderHook`: what they draw stands on a screen of the app, in view. */
export const onScreen = (store: Store) => ({
  wrapper: ({children}: PropsWithChildren) => (
    <Provider store={store}>
      <DimensionsProvider>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="screen">{() => <SheetHost>{children}</SheetHost>}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </DimensionsProvider>
    </Provider>
  ),
});
