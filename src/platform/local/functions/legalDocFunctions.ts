import {createMemoryBackedStore} from '../../keyValueStore/createMemoryBackedStore';
import {LOCAL_SERVICES_ORIGIN} from '../../settings/settings';
import {type FunctionHandler} from './functionServer';

const FIRST_VERSION = '2026-06-01';
const pages = {
  'terms-of-use': 'termsOfUse',
  'privacy-policy': 'privacyPolicy',
  'subscription-terms': 'subscriptionTerms',
};
type LegalDoc = keyof typeof pages;

const published = createMemoryBackedStore('local-server.legal-docs');

export const legalDocControls = {
  /** Puts another version in force; a date, the year first. The app asks for it at its next launch. */
  publish: (type: LegalDoc, version: string) => published.set(type, version),
  reset: () => published.clearAll(),
};

const legalDocsManifest: FunctionHandler = () => ({
  body: {
    baseUrl: LOCAL_SERVICES_ORIGIN,
    docs: Object.fromEntries(
      Object.entries(pages).map(([type, page]) => {
        const version = published.getString(type) ?? FIRST_VERSION;
        return [type, {latest: {version, path: `/${page}?version=${version}`}, livePath: `/${page}`}];
      }),
    ),
  },
});

export const legalDocFunctions = {legalDocsManifest} satisfies Record<string, FunctionHandler>;
