/* eslint-disable @typescript-eslint/no-require-imports */
import {Asset} from 'expo-asset';

// Not by `mediaAddress`: configuration is there before the table of all media.
const addressOf = (module: number) => Asset.fromModule(module).uri;

/** The film that the app advertises at its start. */
export const getMoviePromotion = (origin: string) => ({
  isEnabled: true,
  isLinkEnabled: true,
  isOrganicOnly: false,
  btnText: 'moviePromotionMore',
  tagText: '',
  movieText: 'The Longest Bridge: nine strangers, one suitcase',
  linkUrl: `${origin}/movies/the-longest-bridge`,
  videoUrl: addressOf(require('./media/clips/movie.mp4')),
  posterUrl: addressOf(require('./media/clear/mv_the_longest_bridge.webp')),
  modalShowAmount: 1,
  // Its clip lies, where Home's first series have upright ones.
  bannerShowAmount: 0,
});
