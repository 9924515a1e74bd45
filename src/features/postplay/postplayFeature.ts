import {type Feature} from '#/navigation/Feature';
import {lazyScreen} from '#/navigation/lazyScreen';

import {TeaserBehaviours} from './teaser/TeaserBehaviours';

export const postplayFeature: Feature = {
  seriesScreens: {
    POST_PLAY: lazyScreen(async () => (await import('./PostPlayScreen')).PostPlayScreen),
  },
  Overlay: TeaserBehaviours,
};
