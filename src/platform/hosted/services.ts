import {crashReports} from '#/platform/crashReporter/crashReporter';

import {appAnalytics} from './analytics/appAnalytics';
import {messaging} from './analytics/messaging';
import {productAnalytics} from './analytics/productAnalytics';
import {tracing} from './analytics/tracing';
import {attributionBridge} from './attribution/attributionBridge';
import {authService} from './auth/hostedAuth';
import {appleSignIn, facebookLogin, googleSignIn} from './auth/providers';
import {crashReportService} from './crashReports/crashReportService';
import {documentDatabase} from './documents/hostedDocuments';
import {remoteConfigService} from './remoteConfig/hostedRemoteConfig';
import {searchClient} from './search/searchClient';
import {supportChat} from './supportChat/supportChat';

if (crashReportService) crashReports.sendTo(crashReportService);

export const services = {
  appAnalytics,
  appleSignIn,
  attributionBridge,
  authService,
  documentDatabase,
  facebookLogin,
  findPicture: async (url: string) => url,
  googleSignIn,
  isPackagedPage: () => false,
  messaging,
  productAnalytics,
  async readPackagedPage(url: string): Promise<string> {
    throw new Error(`${url} doesn't come with the app`);
  },
  remoteConfigService,
  /** Launch parameters could reach viewers' data. */
  runsOnLocalServices: false,
  searchClient,
  supportChat,
  // The messenger opens a window of its own.
  ServiceWindows: () => null,
  tracing,
};
