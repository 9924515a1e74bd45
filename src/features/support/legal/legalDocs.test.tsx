import {act, renderHook} from '@testing-library/react-native';

import {ONE_DAY_IN_MS} from '#/core/constants/time';
import {type AcceptedLegalDoc} from '#/core/records/LegalDocs';
import {createAppStore} from '#/shell/store/createAppStore';
import {clearAttributionAiSeries} from '#/state/profile/accountActions';
import {setHasSeenUpdatedPoliciesModalV2, setUser} from '#/state/profile/userSlice';
import {inStore} from '#tests/inStore';

import {acceptLegalDocs, getLegalDocsManifest} from './legalDocRecords';
import {
  areAllTrackedLegalDocsAccepted,
  getTrackedLegalDocTypesToWrite,
  hasOutdatedTrackedLegalDoc,
  withLegalDocLanguage,
} from './legalDocRules';
import {useLegalDocsSync} from './useLegalDocsSync';

const {clock, documents, http, legalDocs} = localServices;

const VERSION = '2026-06-01';
const accepted = (version = VERSION): AcceptedLegalDoc => ({decision: 'accepted', version});

afterAll(() => localServices.reset());

describe('a record of one document', () => {
  const manifest = {baseUrl: 'b', docs: {'terms-of-use': {latest: {version: VERSION, path: '/t'}}}};
  test.each<
    [string, AcceptedLegalDoc | undefined, {isDue: boolean; isOutdated: boolean; isAccepted: boolean}]
  >([
    ['missing', undefined, {isDue: true, isOutdated: false, isAccepted: false}],
    ['in force', accepted(), {isDue: false, isOutdated: false, isAccepted: true}],
    ['without a decision', {version: VERSION}, {isDue: false, isOutdated: false, isAccepted: true}],
    ['without a version', {decision: 'accepted'}, {isDue: true, isOutdated: false, isAccepted: false}],
    ['older', accepted('2025-01-01'), {isDue: true, isOutdated: true, isAccepted: false}],
    ['newer', accepted('2027-01-01'), {isDue: false, isOutdated: false, isAccepted: true}],
    ['declined', {...accepted(), decision: 'no'}, {isDue: true, isOutdated: false, isAccepted: false}],
  ])('%s', (_, record, expected) => {
    const records = {'terms-of-use': record};
    expect({
      isDue: getTrackedLegalDocTypesToWrite(manifest, records).length > 0,
      isOutdated: hasOutdatedTrackedLegalDoc(manifest, records),
      isAccepted: areAllTrackedLegalDocsAccepted(manifest, records),
    }).toEqual(expected);
  });

  test('a document that can not be opened is never accepted', () => {
    const unopened = {baseUrl: 'b', docs: {'terms-of-use': {latest: {version: VERSION}}}};
    expect(getTrackedLegalDocTypesToWrite(unopened, {})).toEqual([]);
    expect(areAllTrackedLegalDocsAccepted(unopened, {})).toBe(false);
  });
});

test('the language joins whatever the address asks for already', () => {
  expect(withLegalDocLanguage('a', 'de')).toBe('a?lang=de');
  expect(withLegalDocLanguage('a?b=1', 'de')).toBe('a?b=1&lang=de');
});

async function startSync(
  userId: string,
  {isNew = true, stored = {}}: {isNew?: boolean; stored?: object} = {},
) {
  const {store} = createAppStore();
  await documents.set(`users/${userId}`, {userId});
  for (const [type, record] of Object.entries(stored))
    await documents.set(`users/${userId}/docs/${type}`, record);
  store.dispatch(setUser({userId}));
  store.dispatch(setHasSeenUpdatedPoliciesModalV2(isNew));
  const {unmount} = renderHook(useLegalDocsSync, inStore(store));
  const settle = () => act(() => clock.advance(1000));
  await settle();
  await settle();
  const records = async () => Object.fromEntries(await documents.list(`users/${userId}/docs`));
  const events = async (type: string) => [
    ...(await documents.list(`users/${userId}/docs/${type}/consentEvents`)).values(),
  ];
  return {store, records, events, settle, unmount};
}

test('a new viewer accepts what is in force by going on, once and with proof', async () => {
  const {records, events, unmount} = await startSync('new');
  const record = {version: VERSION, source: 'app_modal', acceptanceType: 'tacit', decision: 'accepted'};
  expect(await records()).toEqual({
    'terms-of-use': expect.objectContaining(record),
    'privacy-policy': expect.objectContaining(record),
    'subscription-terms': expect.objectContaining(record),
  });
  expect(await events('terms-of-use')).toEqual([
    expect.objectContaining({...record, docType: 'terms-of-use', writtenAt: expect.anything()}),
  ]);
  unmount();
});

test('nothing is accepted for viewers who have to be asked', async () => {
  const unasked = await startSync('unasked', {isNew: false});
  expect(await unasked.records()).toEqual({});
  const outdated = await startSync('outdated', {stored: {'terms-of-use': accepted('2025-01-01')}});
  expect(await outdated.records()).toEqual({'terms-of-use': accepted('2025-01-01')});

  const userId = 'outdated';
  const {dispatch} = outdated.store;
  await Promise.all([1, 2].map(() => dispatch(acceptLegalDocs({userId, acceptanceType: 'active'}))));
  expect(await outdated.events('terms-of-use')).toHaveLength(1);
  const {legalDocsManifest, acceptedLegalDocs} = outdated.store.getState().User;
  expect(areAllTrackedLegalDocsAccepted(legalDocsManifest, acceptedLegalDocs)).toBe(true);
  unasked.unmount();
  outdated.unmount();
});

test('records are read again when they could not be, or were given up, and only then are they known', async () => {
  documents.failReads('permission-denied');
  const {store, records, settle, unmount} = await startSync('late');
  expect(store.getState().App.acceptedLegalDocsSyncedUserId).toBeNull();
  documents.failReads(null);
  for (let turn = 0; turn < 5; turn++) await settle();
  expect(store.getState().App.acceptedLegalDocsSyncedUserId).toBe('late');
  expect(Object.keys(await records())).toHaveLength(3);

  // What the account before held has arrived late.
  act(() => void store.dispatch(clearAttributionAiSeries()));
  await settle();
  expect(Object.keys(store.getState().User.acceptedLegalDocs ?? {})).toHaveLength(3);
  unmount();
});

test('the manifest lasts a day, a broken one changes nothing', async () => {
  const {store} = createAppStore();
  const version = () => store.getState().User.legalDocsManifest?.docs['terms-of-use']?.latest?.version;
  await store.dispatch(getLegalDocsManifest());
  legalDocs.publish('terms-of-use', '2027-02-01');
  await store.dispatch(getLegalDocsManifest());
  expect(version()).toBe(VERSION);
  clock.set(Date.now() + 2 * ONE_DAY_IN_MS);
  http.fail('legalDocsManifest', 500);
  await store.dispatch(getLegalDocsManifest());
  expect(version()).toBe(VERSION);
  await store.dispatch(getLegalDocsManifest());
  expect(version()).toBe('2027-02-01');
});
