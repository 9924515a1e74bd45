import {type ComponentType} from 'react';

import {type ModalParams} from '#/app/navigation/RouteParams';

import {lazyScreen} from './lazyScreen';

/**
 * The screens that open above the tabs. A feature adds its own with `lazyScreen`. Links find only what is
 * here.
 */
export const modalScreens: {
  [Name in keyof ModalParams]?: ComponentType<{route: {params: ModalParams[Name]}}>;
} = {
  AUDIO_LANGUAGE_SCREEN: lazyScreen(
    async () => (await import('#/player/screens/AudioLanguageScreen')).AudioLanguageScreen,
  ),
  SEARCH: lazyScreen(async () => (await import('#/discovery/screens/SearchScreen')).SearchScreen),
  SUBTITLES_SCREEN: lazyScreen(
    async () => (await import('#/player/screens/SubtitlesScreen')).SubtitlesScreen,
  ),
};
