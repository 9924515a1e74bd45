import {getAnalytics, logEvent, setUserProperties} from 'firebase/analytics';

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
};
