import {EGlobalModals} from '#/core/constants/enumerations/EGlobalModals';
import {type Feature} from '#/navigation/Feature';
import {lazyModal, lazyScreen} from '#/navigation/lazyScreen';

import {Behaviours} from './Behaviours';
import {type ContactSheetData} from './contact/openContactSheet';
import {type PqOpening} from './quality/PqOpening';

declare module '#/core/records/ModalStackEntry' {
  interface ModalData {
    ContactUsModal: ContactSheetData;
    FeedbackRatingModal: {place?: string};
    FeedbackReasonsModal: {place?: string};
    PqSatisfactionModal: PqOpening;
  }
}

export const supportFeature: Feature = {
  screens: {
    PRIVACY: lazyScreen(async () => (await import('./pages/LegalPages')).PrivacyPolicyScreen),
    TERMS: lazyScreen(async () => (await import('./pages/LegalPages')).TermsConditionsScreen),
    SUBSCRIPTION_TERMS: lazyScreen(async () => (await import('./pages/LegalPages')).SubscriptionTermsScreen),
    WEB_VIEW_SCREEN: lazyScreen(async () => (await import('./pages/WebViewScreen')).WebViewScreen),
    SETTINGS: lazyScreen(async () => (await import('./privacy/SettingsScreen')).SettingsScreen),
    PRIVACY_CHOICES: lazyScreen(
      async () => (await import('./privacy/PrivacyChoicesScreen')).PrivacyChoicesScreen,
    ),
    ABOUT_THIS_APP: lazyScreen(async () => (await import('./privacy/AboutThisAppScreen')).AboutThisAppScreen),
    REPORT_SCREEN: lazyScreen(async () => (await import('./report/ReportScreen')).ReportScreen),
    LEAVE_FEEDBACK: lazyScreen(
      async () => (await import('./feedback/LeaveFeedbackScreen')).LeaveFeedbackScreen,
    ),
  },
  modals: [
    {
      name: EGlobalModals.ContactUsModal,
      component: lazyModal(async () => (await import('./contact/ContactUsModal')).ContactUsModal),
    },
    {
      name: EGlobalModals.FeedbackRatingModal,
      component: lazyModal(async () => (await import('./feedback/FeedbackRatingModal')).FeedbackRatingModal),
    },
    {
      name: EGlobalModals.FeedbackReasonsModal,
      component: lazyModal(
        async () => (await import('./feedback/FeedbackReasonsModal')).FeedbackReasonsModal,
      ),
    },
    {
      name: EGlobalModals.PqSatisfactionModal,
      component: lazyModal(async () => (await import('./quality/PqSatisfactionModal')).PqSatisfactionModal),
    },
  ],
  Overlay: Behaviours,
};
