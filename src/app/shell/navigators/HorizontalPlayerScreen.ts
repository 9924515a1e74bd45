import {lazyScreen} from './lazyScreen';

export const HorizontalPlayerScreen = lazyScreen(
  async () => (await import('#/movies/screens/HorizontalPlayerScreen')).HorizontalPlayerScreen,
);
