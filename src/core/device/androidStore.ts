import {deviceFacts} from '#/platform/device/deviceFacts';
import {setting} from '#/platform/settings/settings';

const {packageId} = deviceFacts;

const STORES = {
  googlePlay: {
    reviewUrl: `market://details?id=${packageId}`,
    sentryEnvironment: 'production-android',
    displayName: 'Google Play',
  },
  samsungGalaxy: {
    reviewUrl: `samsungapps://ProductDetail/${packageId}`,
    sentryEnvironment: 'production-android-samsung',
    displayName: 'Samsung Galaxy Store',
  },
};

type AppStore = keyof typeof STORES;

/** The store that this build is for. */
const getAppStore = (): AppStore => (setting('STORE') === 'samsungGalaxy' ? 'samsungGalaxy' : 'googlePlay');

export const isGalaxy = getAppStore() === 'samsungGalaxy';

export const getStoreReviewUrl = () => STORES[getAppStore()].reviewUrl;
export const getSentryEnvironment = () => STORES[getAppStore()].sentryEnvironment;
export const getStoreDisplayName = () => STORES[getAppStore()].displayName;

export const GOOGLE_PLAY_LISTING_URL = setting(
  'GOOGLE_PLAY_LISTING_URL',
  `https://play.google.com/store/apps/details?id=${packageId}`,
);
