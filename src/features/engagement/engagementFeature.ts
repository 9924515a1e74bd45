import {type Feature} from '#/navigation/Feature';
import {EStartupModal} from '#/state/app/EStartupModal';

import {lazyModal} from './frame/lazyModal';
import {engagementCondition} from './launch/launchModalConditions';
import {EngagementLaunch} from './sheets/EngagementLaunch';
import {ENGAGEMENT_MODAL_NAMES} from './sheets/engagementModals';

export const engagementFeature: Feature = {
  modals: [
    {
      name: ENGAGEMENT_MODAL_NAMES.login,
      component: lazyModal(async () => (await import('./sheets/LoginModal')).LoginModal),
    },
    {
      name: ENGAGEMENT_MODAL_NAMES.pushNotifications,
      component: lazyModal(
        async () => (await import('./push/PushNotificationsModal')).PushNotificationsModal,
      ),
    },
  ],
  launchModals: [{name: EStartupModal.Engagement, component: EngagementLaunch, canShow: engagementCondition}],
};
