import {type NativeStackNavigationOptions} from '@react-navigation/native-stack';

import {type RootStackParams, type SeriesStackParams} from '#/navigation/RouteParams';
import {RECS_CLOSE_FADE_SCREEN_OPTIONS} from '#/navigation/tabs/tabTransition';

type Options = NativeStackNavigationOptions;

const HIDDEN_HEADER_SCREEN_OPTIONS: Options = {headerShown: false};
export const GESTURE_DISABLED_SCREEN_OPTIONS: Options = {gestureEnabled: false};
const EDGE_SWIPE_BACK_SCREEN_OPTIONS: Options = {fullScreenGestureEnabled: false};

export const ROOT_STACK_SCREEN_OPTIONS: Options = {
  ...HIDDEN_HEADER_SCREEN_OPTIONS,
  ...EDGE_SWIPE_BACK_SCREEN_OPTIONS,
  animation: 'ios_from_right',
  freezeOnBlur: true,
};

export const MODAL_PRESENTATION_OPTIONS: Options = {
  presentation: 'containedModal',
  animation: 'fade_from_bottom',
};

export const SERIES_STACK_SCREEN_OPTIONS: Options = {
  ...HIDDEN_HEADER_SCREEN_OPTIONS,
  ...EDGE_SWIPE_BACK_SCREEN_OPTIONS,
};

/** Of what follows a series in its own stack. */
export const POST_PLAY_SCREEN_OPTIONS: Options = {...GESTURE_DISABLED_SCREEN_OPTIONS, animation: 'fade'};

type RouteOf<Params> = {route: {params?: Params}};

/** The tabs stay alive while they are covered. */
export const TABS_ROOT_SCREEN_OPTIONS: Options = {freezeOnBlur: false};

/** After the recommendations it goes in their own way, or at once. */
export const getSeriesRootScreenOptions = ({
  route: {params: {isRecsCloseFade} = {}},
}: RouteOf<Partial<RootStackParams['ROOT_SERIES']>>): Options => ({
  ...GESTURE_DISABLED_SCREEN_OPTIONS,
  ...(isRecsCloseFade === true && RECS_CLOSE_FADE_SCREEN_OPTIONS),
  ...(isRecsCloseFade === false && {animation: 'none'}),
});

/** A player that takes another's place shows no transition. */
export const getPlayerScreenOptions = ({route}: RouteOf<SeriesStackParams['PLAYER']>): Options => ({
  ...GESTURE_DISABLED_SCREEN_OPTIONS,
  ...(route.params?.isOpenedInPlace && {animation: 'none'}),
});
