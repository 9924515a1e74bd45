import {appStateControls} from '../appState/appState';
import {appLinkControls} from '../attribution/appLink';
import {clockControls} from '../clock/clock';
import {crashReports} from '../crashReporter/crashReporter';
import {deviceEvents} from '../deviceEvents/deviceEvents';
import {downloadControls} from '../downloads/downloadControls';
import {externalRouteControls} from '../externalRoute/externalRoute';
import {linksControls} from '../links/links';
import {networkControls} from '../network/network';
import {notificationsControls} from '../notifications/notifications';
import {randomControls} from '../random/random';
import {videoControls} from '../video/videoControls';
import {localAnalytics} from './analytics/localAnalytics';
import {attributionControls} from './attribution/localAttributionBridge';
import {accounts} from './auth/accounts';
import {localAuthService} from './auth/localAuthService';
import {providerControls} from './auth/localProviders';
import {documentControls} from './documents/localDocuments';
import {deleteAccount} from './functions/accountFunctions';
import {campaignControls} from './functions/attributionFunctions';
import {functionControls} from './functions/functionServer';
import {legalDocControls} from './functions/legalDocFunctions';
import {offerControls} from './functions/offerFunctions';
import {phoneControls} from './functions/phoneFunctions';
import {tvControls} from './functions/tvFunctions';
import {remoteConfigControls} from './remoteConfig/localRemoteConfig';
import {applyAskedScenario, startScenario} from './startScenario';
import {supportChatControls} from './supportChat/localSupportChat';

/** Drives and shows the local services: for tests, benchmarks and the browser's console, never for features. */
export const localServices = {
  analytics: localAnalytics,
  appLink: appLinkControls,
  appState: appStateControls,
  attribution: attributionControls,
  auth: {
    currentUser: localAuthService.currentUser,
    accounts: accounts.all,
    /** As its owner does on another device. */
    deleteAccount,
  },
  campaigns: campaignControls,
  clock: clockControls,
  crashReports,
  deviceEvents,
  documents: documentControls,
  downloads: downloadControls,
  externalRoute: externalRouteControls,
  http: functionControls,
  legalDocs: legalDocControls,
  links: linksControls,
  network: networkControls,
  notifications: notificationsControls,
  offers: offerControls,
  phone: {messages: phoneControls.messages},
  providers: providerControls,
  random: randomControls,
  remoteConfig: remoteConfigControls,
  tv: {showCode: tvControls.showCode},
  supportChat: supportChatControls,
  video: videoControls,
  /** Starts the app as a prepared viewer finds it; in the browser also as /?scenario=name. */
  scenario: startScenario,
  /** Starts the app as after its removal and a new installation. */
  reinstall: () => startScenario('reinstalled'),
  /** Starts the app and all services from their beginning. */
  reset: () => startScenario('reset'),
};

type LocalServices = typeof localServices;

declare global {
  var localServices: LocalServices;
}

globalThis.localServices = localServices;
applyAskedScenario();
