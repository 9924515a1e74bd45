import {type ProductAnalytics} from '#/platform/analytics/ProductAnalytics';
import {setting} from '#/platform/settings/settings';

import * as sdk from './amplitudeSdk';

// The client would keep what it is told until it is started.
const isOn = setting('AMPLITUDE_API_KEY') !== '';

export const productAnalytics: ProductAnalytics = {
  start(apiKey) {
    // The app says itself what happens in it.
    if (isOn) sdk.init(apiKey, undefined, {autocapture: false});
  },
  logEvent(name, parameters) {
    if (isOn) sdk.track(name, parameters);
  },
  setUserId(userId) {
    if (isOn) sdk.setUserId(userId);
  },
  identify({set = {}, setOnce = {}}) {
    if (!isOn) return;
    const changes = new sdk.Identify();
    for (const [name, value] of Object.entries(set)) changes.set(name, value as string);
    for (const [name, value] of Object.entries(setOnce)) changes.setOnce(name, value as string);
    sdk.identify(changes);
  },
  getDeviceId: () => (isOn ? sdk.getDeviceId() : undefined),
};
