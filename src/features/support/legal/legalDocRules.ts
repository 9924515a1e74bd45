import {ONE_DAY_IN_MS} from '#/core/constants/time';
import {
  type AcceptedLegalDoc,
  type AcceptedLegalDocs,
  type LegalDocsManifest,
} from '#/core/records/LegalDocs';

/** The documents that a viewer accepts. Each is also the id of the viewer's record. */
export const TRACKED_LEGAL_DOC_TYPES = ['terms-of-use', 'privacy-policy', 'subscription-terms'] as const;
export type LegalDocType = (typeof TRACKED_LEGAL_DOC_TYPES)[number];

export const LEGAL_DOCS_MANIFEST_TTL_MS = ONE_DAY_IN_MS;

type Manifest = LegalDocsManifest | null | undefined;
type Records = AcceptedLegalDocs | null | undefined;

/** Versions are dates, the year first: they compare as texts. */
const isOlder = (version?: string, other?: string) => Boolean(version && other && version < other);

/** Other clients write records without a decision. */
const isAccepted = ({decision, version}: AcceptedLegalDoc) =>
  decision === 'accepted' || (decision == null && Boolean(version));

export const getTrackedLegalDocTypesToWrite = ({docs}: LegalDocsManifest, records: Records): LegalDocType[] =>
  TRACKED_LEGAL_DOC_TYPES.filter(type => {
    const {version, path} = docs[type]?.latest ?? {};
    if (!version || !path) return false;
    const record = records?.[type];
    return !record?.version || !isAccepted(record) || isOlder(record.version, version);
  });

export const hasOutdatedTrackedLegalDoc = (manifest: Manifest, records: Records) =>
  Boolean(manifest && records) &&
  TRACKED_LEGAL_DOC_TYPES.some(type =>
    isOlder(records?.[type]?.version, manifest?.docs[type]?.latest?.version),
  );

export const areAllTrackedLegalDocsAccepted = (manifest: Manifest, records: Records) =>
  Boolean(manifest && records) &&
  TRACKED_LEGAL_DOC_TYPES.every(type => {
    const version = manifest?.docs[type]?.latest?.version;
    const record = records?.[type];
    return !version || (record?.version && isAccepted(record) && !isOlder(record.version, version));
  });

/** Of the text as it was when it was accepted. */
export function getAcceptedLegalDocUrl(manifest: Manifest, type: LegalDocType) {
  const path = manifest?.docs[type]?.latest?.path;
  return manifest?.baseUrl && path ? manifest.baseUrl + path : undefined;
}

export const withLegalDocLanguage = (url: string, language: string) =>
  `${url}${url.includes('?') ? '&' : '?'}lang=${language}`;

/** Of the page that always shows the text in force. */
export function getLiveLegalDocUrl(
  manifest: Manifest,
  type: LegalDocType,
  fallbackUrl: string,
  language: string,
) {
  const livePath = manifest?.docs[type]?.livePath;
  const url = manifest?.baseUrl && livePath ? manifest.baseUrl + livePath : fallbackUrl;
  return withLegalDocLanguage(url, language);
}
