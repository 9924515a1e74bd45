import {createNativeStackNavigator} from '@react-navigation/native-stack';

import {Series} from '#/navigation/Navigators';
import {type SeriesStackParams} from '#/navigation/RouteParams';

import {HorizontalPlayerScreen} from './HorizontalPlayerScreen';
import {getPlayerScreenOptions, SERIES_STACK_SCREEN_OPTIONS} from './screenOptions';
import {SeriesPlayerRouter} from './SeriesPlayerRouter';

const Stack = createNativeStackNavigator<SeriesStackParams>();

/** Where a series or a movie is watched. */
export const SeriesStack = () => (
  <Stack.Navigator screenOptions={SERIES_STACK_SCREEN_OPTIONS}>
    <Stack.Screen name={Series.PLAYER} component={SeriesPlayerRouter} options={getPlayerScreenOptions} />
    <Stack.Screen
      name={Series.HORIZONTAL_PLAYER}
      component={HorizontalPlayerScreen}
      options={getPlayerScreenOptions}
    />
  </Stack.Navigator>
);
