/** In the order in which they are shown. */
export const LOADER_REVIEWS = [
  {textKey: 'onboardingLoaderReview1', author: 'Marlene K.', rating: 5},
  {textKey: 'onboardingLoaderReview2', author: 'Jonas W.', rating: 4.8},
  {textKey: 'onboardingLoaderReview3', author: 'Amira S.', rating: 4.5},
  {textKey: 'onboardingLoaderReview4', author: 'Theo B.', rating: 5},
] as const;

export type LoaderReview = (typeof LOADER_REVIEWS)[number];

export const getInitials = (name: string) =>
  name
    .split(' ')
    .map(word => word.charAt(0))
    .join('')
    .toUpperCase();
