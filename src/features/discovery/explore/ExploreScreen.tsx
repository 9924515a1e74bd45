import {lazyScreen} from '#/navigation/lazyScreen';

export const ExploreScreen = lazyScreen(
  async () => (await import('./feed/ExploreFeedScreen')).ExploreFeedScreen,
);
