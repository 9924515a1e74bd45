import {isExploreEnabled, isMoviePromotionEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {EGlobalModals} from '#/core/constants/enumerations/EGlobalModals';
import {type Feature} from '#/navigation/Feature';
import {lazyModal} from '#/navigation/lazyScreen';
import {EStartupModal} from '#/state/app/EStartupModal';

import {Behaviours} from './Behaviours';
import {
  emailConfirmationConditions,
  engagementConditions,
  forYouIntroConditions,
  newSeriesConditions,
  updatedTermsOfUseConditions,
} from './launch/launchModalConditions';
import {EngagementLaunch} from './sheets/EngagementLaunch';
import {type EngagementModalOptions} from './sheets/EngagementModalOptions';
import {ENGAGEMENT_MODAL_NAMES} from './sheets/engagementModals';
import {WIDGET_GUIDE_MODAL} from './widget/widgetAnalytics';

declare module '#/core/records/ModalStackEntry' {
  interface ModalData {
    LoginModal: EngagementModalOptions;
    PushNotificationsModal: EngagementModalOptions;
    NewRateUsModal: {isFromPlayer?: boolean};
    WhatsAppMarketingConsentModal: {place?: string};
    WidgetGuideModal: object;
  }
}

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
    {
      name: EGlobalModals.NewRateUsModal,
      component: lazyModal(async () => (await import('./rating/NewRateUs')).NewRateUs),
    },
    {
      name: EGlobalModals.WhatsAppMarketingConsentModal,
      component: lazyModal(
        async () => (await import('./whatsApp/WhatsAppMarketingConsentModal')).WhatsAppMarketingConsentModal,
      ),
    },
    {
      name: WIDGET_GUIDE_MODAL,
      component: lazyModal(async () => (await import('./widget/WidgetGuideModal')).WidgetGuideModal),
    },
  ],
  launchModals: [
    {
      name: EStartupModal.UpdatedTermsOfUse,
      component: lazyModal(
        async () => (await import('./terms/UpdatedTermsOfUseModal')).UpdatedTermsOfUseModal,
      ),
      conditions: updatedTermsOfUseConditions,
    },
    {
      name: EStartupModal.ForYouIntro,
      component: lazyModal(async () => (await import('./exploreIntro/ForYouIntroModal')).ForYouIntroModal),
      isEnabled: isExploreEnabled,
      conditions: forYouIntroConditions,
      usesRelaxedReadiness: true,
    },
    {
      name: EStartupModal.NewSeries,
      component: lazyModal(
        async () => (await import('./newSeries/NewSeriesModalRedesign')).NewSeriesModalRedesign,
      ),
      isEnabled: () => !isMoviePromotionEnabled().isEnabled,
      conditions: newSeriesConditions,
    },
    {
      name: EStartupModal.EmailConfirmation,
      component: lazyModal(
        async () => (await import('./emailConsent/EmailConfirmationModal')).EmailConfirmationModal,
      ),
      conditions: emailConfirmationConditions,
    },
    {name: EStartupModal.Engagement, component: EngagementLaunch, conditions: engagementConditions},
  ],
  Overlay: Behaviours,
};
