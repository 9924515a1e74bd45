import {appStateControls} from '../appState/appState';
import {clockControls} from '../clock/clock';
import {crashReports} from '../crashReporter/crashReporter';
import {deviceEvents} from '../deviceEvents/deviceEvents';
import {createKeyValueStore} from '../keyValueStore/keyValueStore';
import {linksControls} from '../links/links';
import {networkControls} from '../network/network';
import {notificationsControls} from '../notifications/notifications';
import {randomControls} from '../random/random';
import {videoControls} from '../video/videoControls';
import {localAnalytics} from './analytics/localAnalytics';
import {attributionControls} from './attribution/localAttributionBridge';
import {accounts} from './auth/accounts';
import {forgetLocalSession, localAuthService} from './auth/localAuthService';
import {documentControls} from './documents/localDocuments';
import {functionControls} from './functions/functionServer';
import {remoteConfigControls} from './remoteConfig/localRemoteConfig';

/** What the app itself keeps on the device. All of it goes with the app. */
const appStores = ['mmkv.default', 'persist_health', 'ostravine_events'];

async function reinstall() {
  for (const id of appStores) createKeyValueStore({id}).clearAll();
  forgetLocalSession();
  attributionControls.forgetInstall();
  await documentControls.reinstall();
}

/** Drives and shows the local services: for tests, benchmarks and the browser's console, never for features. */
const controls = {
  analytics: localAnalytics,
  appState: appStateControls,
  attribution: attributionControls,
  auth: {currentUser: localAuthService.currentUser, accounts: accounts.all},
  clock: clockControls,
  crashReports,
  deviceEvents,
  documents: documentControls,
  http: functionControls,
  links: linksControls,
  network: networkControls,
  notifications: notificationsControls,
  random: randomControls,
  remoteConfig: remoteConfigControls,
  video: videoControls,
  reinstall,
  async reset() {
    await reinstall();
    accounts.clear();
    await documentControls.reset();
    functionControls.reset();
    localAnalytics.clear();
    clockControls.reset();
    randomControls.reset();
    networkControls.reset();
    appStateControls.reset();
    notificationsControls.reset();
    videoControls.reset();
  },
};

declare global {
  var localServices: typeof controls;
}

globalThis.localServices = controls;
