import {type Feature} from '#/navigation/Feature';
import {lazyScreen} from '#/navigation/lazyScreen';

import {Behaviours} from './Behaviours';

export const supportFeature: Feature = {
  screens: {
    PRIVACY: lazyScreen(async () => (await import('./pages/LegalPages')).PrivacyPolicyScreen),
    TERMS: lazyScreen(async () => (await import('./pages/LegalPages')).TermsConditionsScreen),
    SUBSCRIPTION_TERMS: lazyScreen(async () => (await import('./pages/LegalPages')).SubscriptionTermsScreen),
    WEB_VIEW_SCREEN: lazyScreen(async () => (await import('./pages/WebViewScreen')).WebViewScreen),
  },
  Overlay: Behaviours,
};
