import {type Feature} from '#/navigation/Feature';
import {lazyScreen} from '#/navigation/lazyScreen';

export const discoveryFeature: Feature = {
  screens: {SEARCH: lazyScreen(async () => (await import('./search/SearchScreen')).SearchScreen)},
};
