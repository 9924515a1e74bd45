import {EGlobalModals} from '#/core/constants/enumerations/EGlobalModals';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {type Feature} from '#/navigation/Feature';
import {lazyModal, lazyScreen} from '#/navigation/lazyScreen';

import {ExploreBehaviours} from './explore/ExploreBehaviours';

declare module '#/core/records/ModalStackEntry' {
  interface ModalData {
    ShareModal: {series: SeriesRecord; place: string};
  }
}

export const discoveryFeature: Feature = {
  screens: {SEARCH: lazyScreen(async () => (await import('./searchScreens')).SearchScreen)},
  modals: [
    {
      name: EGlobalModals.ShareModal,
      component: lazyModal(async () => (await import('./explore/share/ShareModal')).ShareModal),
    },
  ],
  Overlay: ExploreBehaviours,
};
