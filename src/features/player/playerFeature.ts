import {type Feature} from '#/navigation/Feature';
import {lazyScreen} from '#/navigation/lazyScreen';

export const playerFeature: Feature = {
  screens: {
    AUDIO_LANGUAGE_SCREEN: lazyScreen(
      async () => (await import('./sheets/languages/AudioLanguageScreen')).AudioLanguageScreen,
    ),
    SUBTITLES_SCREEN: lazyScreen(
      async () => (await import('./sheets/languages/SubtitlesScreen')).SubtitlesScreen,
    ),
  },
  seriesScreens: {
    DOWNLOAD_EPISODES: lazyScreen(
      async () => (await import('./downloads/picker/DownloadEpisodesScreen')).DownloadEpisodesScreen,
    ),
  },
};
