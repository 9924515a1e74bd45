import {needed, number, recordOf, type Shape, text} from '../documents/Shape';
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

export const acceptedLegalDocShape: Shape<AcceptedLegalDoc> = {
  url: text,
  version: text,
  acceptedAt: recordOf<Timestamp>({seconds: needed(number), nanoseconds: needed(number)}),
  source: text,
  acceptanceType: text,
  // Only a missing one may count as a consent.
  decision: stored => (stored === undefined || stored === null ? stored : String(stored)),
};
