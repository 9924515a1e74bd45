import {type ComponentType} from 'react';

import {EGlobalModals} from '#/core/constants/enumerations/EGlobalModals';
import {type Feature} from '#/navigation/Feature';
import {lazyModal, lazyScreen} from '#/navigation/lazyScreen';
import {type ModalComponentProps} from '#/navigation/modals/RegisteredModal';

import {Behaviours} from './Behaviours';

/** Its data comes from whoever opens it. */
const modal = (name: EGlobalModals, load: () => Promise<unknown>) => ({
  name,
  component: lazyModal(load as () => Promise<ComponentType<ModalComponentProps>>),
});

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
    modal(
      EGlobalModals.ContactUsModal,
      async () => (await import('./contact/ContactUsModal')).ContactUsModal,
    ),
    modal(
      EGlobalModals.FeedbackRatingModal,
      async () => (await import('./feedback/FeedbackRatingModal')).FeedbackRatingModal,
    ),
    modal(
      EGlobalModals.FeedbackReasonsModal,
      async () => (await import('./feedback/FeedbackReasonsModal')).FeedbackReasonsModal,
    ),
    modal(
      EGlobalModals.PqSatisfactionModal,
      async () => (await import('./quality/PqSatisfactionModal')).PqSatisfactionModal,
    ),
  ],
  Overlay: Behaviours,
};
