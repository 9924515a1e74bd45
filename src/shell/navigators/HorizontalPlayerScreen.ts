import {lazyScreen} from '#/navigation/lazyScreen';

export const HorizontalPlayerScreen = lazyScreen(
  async () => (await import('#/features/movies/player/HorizontalPlayerScreen')).HorizontalPlayerScreen,
);
