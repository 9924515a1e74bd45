/*
 * Gathers the local implementations of the platform's services into one object, under the names by
 * which they are used. The first two modules are imported for their effects alone.
 */
import './functions/localFunctions';
import './localServices';

import {appAnalytics, messaging, productAnalytics, tracing} from './analytics/localAnalytics';
import {localAttributionBridge} from './attribution/localAttributionBridge';
import {localAuthService} from './auth/localAuthService';
import {localAppleSignIn, localFacebookLogin, localGoogleSignIn} from './auth/localProviders';
import {documentDatabase} from './documents/localDocuments';
import {isPackagedPage, readPackagedPage} from './pages/readPackagedPage';
import {findPicture} from './pictures/findPicture';
import {remoteConfigService} from './remoteConfig/localRemoteConfig';
import {localSearchClient} from './search/localSearchClient';
import {localSupportChat} from './supportChat/localSupportChat';
import {ServiceWindows} from './ServiceWindows';

/**
 * Holds references only; state stays in the modules. `remoteConfigControls`, for instance, changes
 * what `remoteConfigService` answers because both share one module, so replacing an entry by
 * another implementation would leave its controls without effect here.
 */
export const services = {
  appAnalytics,
  appleSignIn: localAppleSignIn,
  attributionBridge: localAttributionBridge,
  authService: localAuthService,
  documentDatabase,
  facebookLogin: localFacebookLogin,
  findPicture,
  googleSignIn: localGoogleSignIn,
  isPackagedPage,
  messaging,
  productAnalytics,
  readPackagedPage,
  remoteConfigService,
  /** Launch parameters and test controls can reach nobody else's data here, so they are honoured. */
  runsOnLocalServices: true,
  searchClient: localSearchClient,
  supportChat: localSupportChat,
  ServiceWindows,
  tracing,
};
