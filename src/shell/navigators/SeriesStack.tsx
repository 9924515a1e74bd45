import {type ComponentType} from 'react';
import {createNativeStackNavigator} from '@react-navigation/native-stack';

import {Series} from '#/navigation/Navigators';
import {type SeriesStackParams} from '#/navigation/RouteParams';
import {SceneFocus} from '#/navigation/SceneFocus';

import {features} from '../features';
import {HorizontalPlayerScreen, OfflinePlayerScreen} from './lazyScreens';
import {
  GESTURE_DISABLED_SCREEN_OPTIONS,
  getPlayerScreenOptions,
  POST_PLAY_SCREEN_OPTIONS,
  SERIES_STACK_SCREEN_OPTIONS,
} from './screenOptions';
import {SeriesPlayerRouter} from './SeriesPlayerRouter';

const Stack = createNativeStackNavigator<SeriesStackParams>();

const seriesScreens = features.flatMap(feature => Object.entries(feature.seriesScreens ?? {}));

/** Where a series or a movie is watched. */
export const SeriesStack = () => (
  <Stack.Navigator
    screenOptions={SERIES_STACK_SCREEN_OPTIONS}
    screenLayout={({children}) => <SceneFocus>{children}</SceneFocus>}
  >
    <Stack.Screen name={Series.PLAYER} component={SeriesPlayerRouter} options={getPlayerScreenOptions} />
    <Stack.Screen
      name={Series.HORIZONTAL_PLAYER}
      component={HorizontalPlayerScreen}
      options={getPlayerScreenOptions}
    />
    <Stack.Screen
      name={Series.OFFLINE_PLAYER}
      component={OfflinePlayerScreen}
      options={GESTURE_DISABLED_SCREEN_OPTIONS}
    />
    {seriesScreens.map(([name, screen]) => (
      <Stack.Screen
        key={name}
        name={name as keyof SeriesStackParams}
        component={screen as ComponentType}
        options={name === Series.DOWNLOAD_EPISODES ? undefined : POST_PLAY_SCREEN_OPTIONS}
      />
    ))}
  </Stack.Navigator>
);
