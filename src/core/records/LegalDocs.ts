import {type Timestamp} from '#/platform/documents/Timestamp';

type LegalDocEntry = {
  /** The version in force; versions compare as text. */
  latest?: {version?: string; path?: string};
  livePath?: string;
};

export type LegalDocsManifest = {baseUrl: string; docs: Partial<Record<string, LegalDocEntry>>};

export type LegalDocAcceptanceType = 'tacit' | 'active';

/** `users/{uid}/docs/{docType}`; other clients write some of these documents. */
export type AcceptedLegalDoc = {
  url?: string;
  version?: string;
  acceptedAt?: Timestamp;
  source?: string;
  acceptanceType?: LegalDocAcceptanceType;
  decision?: string | null;
};

/** By document type. */
export type AcceptedLegalDocs = Partial<Record<string, AcceptedLegalDoc>>;
