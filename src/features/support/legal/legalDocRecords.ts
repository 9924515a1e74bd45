import {v4 as uuid} from 'uuid';

import {AppConstants} from '#/core/constants/AppConstants';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {
  type AcceptedLegalDoc,
  type AcceptedLegalDocs,
  type LegalDocAcceptanceType,
  type LegalDocsManifest,
} from '#/core/records/LegalDocs';
import {createRequest, type RequestContext} from '#/core/store/createRequest';
import {type RootState} from '#/core/store/RootState';
import {clock} from '#/platform/clock/clock';
import {serverTimestamp} from '#/platform/documents/fieldValues';
import {timestampFromMillis} from '#/platform/documents/Timestamp';
import {sendHttpRequest} from '#/platform/http/httpClient';
import {
  acceptLegalDocsRequest,
  getAcceptedLegalDocsRequest,
  getLegalDocsManifestRequest,
} from '#/state/profile/userRequests';
import {
  selectorAcceptedLegalDocs,
  selectorLegalDocsManifest,
  selectorUser,
} from '#/state/profile/userSelectors';
import {simulateLegalDocsVersionBumpRequest} from '#/state/support/supportRequests';

import {
  getAcceptedLegalDocUrl,
  getTrackedLegalDocTypesToWrite,
  LEGAL_DOCS_MANIFEST_TTL_MS,
  type LegalDocType,
  TRACKED_LEGAL_DOC_TYPES,
} from './legalDocRules';

const launchedAt = clock.now();

/** Each launch asks anew; within one the answer lasts a day. */
function isManifestFresh({User: {legalDocsManifest, legalDocsManifestFetchedAt}}: RootState) {
  const fetchedAt = legalDocsManifestFetchedAt ?? 0;
  const age = clock.now() - fetchedAt;
  return (
    legalDocsManifest !== null && fetchedAt >= launchedAt && age >= 0 && age < LEGAL_DOCS_MANIFEST_TTL_MS
  );
}

type FetchedManifest = {manifest: LegalDocsManifest; fetchedAt: number};

async function fetchManifest(): Promise<FetchedManifest> {
  const response = await sendHttpRequest({
    url: AppConstants.LEGAL_DOCS_MANIFEST_URL,
    timeoutMs: 10 * ONE_SECOND_IN_MS,
  });
  if (!response.ok) throw new Error(`Legal docs manifest: status ${response.status}`);
  const manifest = await response.json<Partial<LegalDocsManifest> | null>();
  if (!manifest?.baseUrl || !manifest.docs) throw new Error('Invalid legal docs manifest');
  return {manifest: manifest as LegalDocsManifest, fetchedAt: clock.now()};
}

/** Which documents are in force. */
export const getLegalDocsManifest = createRequest<void | {force?: boolean}, FetchedManifest>(
  getLegalDocsManifestRequest,
  fetchManifest,
  {
    errorId: ErrorIds.legalDocsGetManifestFailed,
    retries: true,
    condition: (options, state) => Boolean(options?.force) || !isManifestFresh(state),
  },
);

export const getAcceptedLegalDocs = createRequest(
  getAcceptedLegalDocsRequest,
  async ({userId}): Promise<AcceptedLegalDocs> => {
    const records = await FirestoreService.getInnerDocuments<AcceptedLegalDoc & {id: string}>(
      'users',
      userId,
      'docs',
    );
    return Object.fromEntries(records.map(({id, ...record}) => [id, record]));
  },
  {errorId: ErrorIds.legalDocsGetAcceptedFailed, retries: true},
);

/** Offline a write lasts until the connection returns: a second one would record the same consent again. */
const accepting = new Set<string>();

/** Records that the viewer accepts what is in force, where that isn't recorded yet. */
export const acceptLegalDocs = createRequest(
  acceptLegalDocsRequest,
  async ({userId, acceptanceType}, context) => {
    accepting.add(userId);
    try {
      return await accept(userId, acceptanceType, context);
    } finally {
      accepting.delete(userId);
    }
  },
  {errorId: ErrorIds.legalDocsAcceptFailed, condition: ({userId}) => !accepting.has(userId), retries: false},
);

async function accept(
  userId: string,
  acceptanceType: LegalDocAcceptanceType,
  {dispatch, getState}: RequestContext,
): Promise<AcceptedLegalDocs> {
  if (!selectorLegalDocsManifest(getState())) await dispatch(getLegalDocsManifest({force: true}));
  const manifest = selectorLegalDocsManifest(getState());
  if (!manifest) throw new Error('Legal docs manifest unavailable');

  const acceptedAt = timestampFromMillis(clock.now());
  const records = getTrackedLegalDocTypesToWrite(manifest, selectorAcceptedLegalDocs(getState())).map(
    (type): [LegalDocType, AcceptedLegalDoc] => [
      type,
      {
        url: getAcceptedLegalDocUrl(manifest, type),
        version: manifest.docs[type]?.latest?.version,
        acceptedAt,
        source: 'app_modal',
        acceptanceType,
        decision: 'accepted',
      },
    ],
  );
  if (records.length) await writeRecords(userId, records);
  return Object.fromEntries(records);
}

/** With each record goes an event that is never changed: all are written, or nothing. */
const writeRecords = (userId: string, records: readonly [LegalDocType, AcceptedLegalDoc][]) =>
  FirestoreService.actionBatchAcrossInnerCollections(
    'users',
    userId,
    records.flatMap(([type, {acceptedAt, ...record}]) => [
      {innerCollection: 'docs', id: type, data: {...record, acceptedAt}, isMerge: true},
      {
        innerCollection: `docs/${type}/consentEvents`,
        id: uuid(),
        data: {...record, docType: type, decidedAt: acceptedAt, writtenAt: serverTimestamp()},
      },
    ]),
  );

/** For testers: all that the viewer has accepted counts as outdated. */
export const simulateLegalDocsVersionBumpCheat = createRequest(
  simulateLegalDocsVersionBumpRequest,
  async (_, {getState}) => {
    const userId = selectorUser(getState())?.userId;
    const records = selectorAcceptedLegalDocs(getState());
    const held = TRACKED_LEGAL_DOC_TYPES.filter(type => records?.[type]);
    if (!userId || !held.length) return;
    await FirestoreService.actionBatchInnerDocuments(
      'users',
      userId,
      'docs',
      held.map(id => ({id, data: {version: '2000-01-01'}, isMerge: true})),
    );
  },
  {retries: false},
);
