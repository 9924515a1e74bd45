import {lazyModal, lazyScreen} from '#/navigation/lazyScreen';

const load = () => import('./postPlayScreens');

export const PostPlayScreen = lazyScreen(async () => (await load()).PostPlayScreen);
export const ExclusiveTeaserScreen = lazyScreen(async () => (await load()).ExclusiveTeaserScreen);
export const ExclusiveTeaserModal = lazyModal(async () => (await load()).ExclusiveTeaserModal);
export const RecommendationSheet = lazyModal(async () => (await load()).RecommendationSheet);
