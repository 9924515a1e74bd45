import {getAnalytics, logEvent, setConsent, setUserProperties} from 'firebase/analytics';

import {type AppAnalytics} from '#/platform/analytics/AppAnalytics';
import {setting} from '#/platform/settings/settings';

import {firebaseApp} from '../firebase/firebaseApp';

const analytics = setting('FIREBASE_MEASUREMENT_ID') ? getAnalytics(firebaseApp) : undefined;

export const appAnalytics: AppAnalytics = {
  async logEvent(name, parameters) {
    if (analytics) logEvent(analytics, name, parameters);
  },
  async setUserProperty(name, value) {
    if (analytics) setUserProperties(analytics, {[name]: value});
  },
  async setAdvertisingConsent(isGranted) {
    const consent = isGranted ? 'granted' : 'denied';
    if (analytics) setConsent({ad_storage: consent, ad_user_data: consent, ad_personalization: consent});
  },
};
