import type * as hosted from './hosted/services';
import type * as local from './local/services';

/**
 * The one place that decides who answers for the hosted services. The bundler follows only the branch
 * that the build's setting chooses, so that no build holds the other's code.
 */
/* eslint-disable @typescript-eslint/no-require-imports */
const {services}: typeof local =
  process.env.EXPO_PUBLIC_SERVICES === 'hosted'
    ? (require('./hosted/services') as typeof hosted)
    : require('./local/services');
/* eslint-enable @typescript-eslint/no-require-imports */

export const {
  appAnalytics,
  appleSignIn,
  attributionBridge,
  authService,
  documentDatabase,
  facebookLogin,
  findPicture,
  googleSignIn,
  isPackagedPage,
  messaging,
  productAnalytics,
  readPackagedPage,
  remoteConfigService,
  runsOnLocalServices,
  searchClient,
  supportChat,
  ServiceWindows,
  tracing,
} = services;
