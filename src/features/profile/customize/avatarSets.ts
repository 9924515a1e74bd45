import {AppConstants} from '#/core/constants/AppConstants';

/** Stands for the app's own picture, which is never fetched. */
export const DEFAULT_AVATAR = '';

const images = (prefix: string, count: number) =>
  Array.from(
    {length: count},
    (_, index) => `${AppConstants.PROFILE_IMAGES_BASE_URL}/${prefix}_avatar_${index + 1}.png`,
  );

/** `option` names a set in events and test ids; sizes are in design units. */
export const AVATAR_SETS = [
  {titleKey: 'exclusiveProfileAvatar', option: 'premium', avatars: images('vip', 13), width: 72, height: 79},
  {titleKey: 'movieBuff', option: 'movie_buff', avatars: images('women', 6), width: 72, height: 74},
  {titleKey: 'filmExplorer', option: 'film_explorer', avatars: images('man', 6), width: 72, height: 78},
  {
    titleKey: 'mysteryViewer',
    option: 'mystery_viewer',
    avatars: [DEFAULT_AVATAR, ...images('lumvexa', 6)],
    width: 72,
    height: 72,
  },
] as const;

export type AvatarSet = (typeof AVATAR_SETS)[number];
