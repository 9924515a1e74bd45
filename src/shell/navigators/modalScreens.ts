import {type ComponentType} from 'react';

import {type ModalParams} from '#/navigation/RouteParams';

import {lazyScreen} from './lazyScreen';

/**
 * The screens that open above the tabs. A feature adds its own with `lazyScreen`. Links find only what is
 * here.
 */
export const modalScreens: {
  [Name in keyof ModalParams]?: ComponentType<{route: {params: ModalParams[Name]}}>;
} = {
  AUDIO_LANGUAGE_SCREEN: lazyScreen(
    async () => (await import('#/features/player/sheets/languages/AudioLanguageScreen')).AudioLanguageScreen,
  ),
  SEARCH: lazyScreen(async () => (await import('#/features/discovery/search/SearchScreen')).SearchScreen),
  SUBTITLES_SCREEN: lazyScreen(
    async () => (await import('#/features/player/sheets/languages/SubtitlesScreen')).SubtitlesScreen,
  ),
};
