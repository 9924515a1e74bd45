import {linkProvider} from './linkProvider.js';
import {offerFunctions} from './offerFunctions.js';
import {restoreFunctions} from './restoreFunctions.js';
import {viewerFunctions} from './viewerFunctions.js';

/** By the settings that name their addresses. */
export const functions = {
  SERVER_TIME_ENDPOINT: () => ({body: {timestamp: Date.now()}}),
  // As the servers in front of this one tell it.
  COUNTRY_DETECTION_ENDPOINT: ({headers}) => ({
    body: {country: headers['x-appengine-country'] ?? '', region: headers['x-appengine-region'] ?? ''},
  }),
  // No document is asked about again until one is listed here with its version.
  LEGAL_DOCS_MANIFEST_URL: ({headers}) => ({body: {baseUrl: `https://${headers.host}`, docs: {}}}),
  LINK_PROVIDER_ENDPOINT: linkProvider,
  ...offerFunctions,
  ...restoreFunctions,
  ...viewerFunctions,
};
