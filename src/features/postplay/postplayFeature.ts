import {EPlayerModals} from '#/core/constants/enumerations/EPlayerModals';
import {type Feature} from '#/navigation/Feature';
import {lazyModal, lazyScreen} from '#/navigation/lazyScreen';

import {Behaviours} from './Behaviours';
import {PostPlayRoute} from './PostPlayRoute';

export const postplayFeature: Feature = {
  seriesScreens: {
    POST_PLAY: PostPlayRoute,
    EXCLUSIVE_TEASER: lazyScreen(
      async () => (await import('./teaser/ExclusiveTeaserScreen')).ExclusiveTeaserScreen,
    ),
  },
  modals: [
    {
      name: EPlayerModals.ExclusiveTeaserModal,
      component: lazyModal(async () => (await import('./teaser/ExclusiveTeaserModal')).ExclusiveTeaserModal),
    },
  ],
  Overlay: Behaviours,
};
