import {getAnalytics, logEvent, setConsent, setUserProperty} from '@react-native-firebase/analytics';

import {type AppAnalytics} from '#/platform/analytics/AppAnalytics';

export const appAnalytics: AppAnalytics = {
  logEvent: async (name, parameters) => logEvent(getAnalytics(), name, parameters),
  setUserProperty: (name, value) => setUserProperty(getAnalytics(), name, value),
  setAdvertisingConsent: isGranted =>
    setConsent(getAnalytics(), {
      ad_storage: isGranted,
      ad_user_data: isGranted,
      ad_personalization: isGranted,
    }),
};
