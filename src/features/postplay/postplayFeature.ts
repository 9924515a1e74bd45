import {type Feature} from '#/navigation/Feature';
import {lazyScreen} from '#/navigation/lazyScreen';

export const postplayFeature: Feature = {
  seriesScreens: {
    POST_PLAY: lazyScreen(async () => (await import('./PostPlayScreen')).PostPlayScreen),
  },
};
