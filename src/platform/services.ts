/**
 * The one place that decides who answers for the hosted services. A build that talks to the real ones
 * exports their clients here instead; no feature notices.
 */
import './local/functions/localFunctions';
import './local/localServices';

export {appAnalytics, messaging, productAnalytics, tracing} from './local/analytics/localAnalytics';
export {localAttributionBridge as attributionBridge} from './local/attribution/localAttributionBridge';
export {localAuthService as authService} from './local/auth/localAuthService';
export {
  localAppleSignIn as appleSignIn,
  localFacebookLogin as facebookLogin,
  localGoogleSignIn as googleSignIn,
} from './local/auth/localProviders';
export {documentDatabase} from './local/documents/localDocuments';
export {remoteConfigService} from './local/remoteConfig/localRemoteConfig';
export {isPackagedPage, readPackagedPage} from './local/pages/readPackagedPage';
export {findPicture} from './local/pictures/findPicture';
export {localSupportChat as supportChat} from './local/supportChat/localSupportChat';
export {SupportChatWindow} from './local/supportChat/SupportChatWindow';
export {localSearchClient as searchClient} from './local/search/localSearchClient';

/** Launch parameters and test controls can reach nobody else's data here, so they are honoured. */
export const runsOnLocalServices = true;
