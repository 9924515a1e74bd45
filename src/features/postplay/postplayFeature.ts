import {EPlayerModals} from '#/core/constants/enumerations/EPlayerModals';
import {type Feature} from '#/navigation/Feature';

import {Behaviours} from './Behaviours';
import {ExclusiveTeaserModal, ExclusiveTeaserScreen, PostPlayScreen} from './lazyScreens';

export const postplayFeature: Feature = {
  seriesScreens: {POST_PLAY: PostPlayScreen, EXCLUSIVE_TEASER: ExclusiveTeaserScreen},
  modals: [{name: EPlayerModals.ExclusiveTeaserModal, component: ExclusiveTeaserModal}],
  Overlay: Behaviours,
};
