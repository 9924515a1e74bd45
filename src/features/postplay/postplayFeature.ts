import {EPlayerModals} from '#/core/constants/enumerations/EPlayerModals';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {type Feature} from '#/navigation/Feature';

import {Behaviours} from './Behaviours';
import {ExclusiveTeaserModal, ExclusiveTeaserScreen, PostPlayScreen} from './lazyScreens';

declare module '#/core/records/ModalStackEntry' {
  interface ModalData {
    ExclusiveTeaserModal: {series: SeriesRecord};
  }
}

export const postplayFeature: Feature = {
  seriesScreens: {POST_PLAY: PostPlayScreen, EXCLUSIVE_TEASER: ExclusiveTeaserScreen},
  modals: [{name: EPlayerModals.ExclusiveTeaserModal, component: ExclusiveTeaserModal}],
  Overlay: Behaviours,
};
