import {clockControls} from '#/platform/clock/clock';
import {crashReports} from '#/platform/crashReporter/crashReporter';

import {storage} from '../storage/storage';
import {createPersistHealth, ROOT_KEY} from './persistHealth';

const REPORT_DELAY = 2000;

async function getReportedIds() {
  await clockControls.advance(REPORT_DELAY);
  return crashReports.errors().map(({id}) => id);
}

/** A launch that writes its state, as every launch does. */
function launchAndWrite() {
  const health = createPersistHealth();
  health.readPersistedItem(ROOT_KEY);
  if (!health.shouldSkipPersistWrite()) storage.set(ROOT_KEY, '{}');
  health.onPersistWrite(ROOT_KEY);
  return health;
}

beforeEach(() => {
  storage.clearAll();
  createPersistHealth().resetPersistHealthMarker();
  crashReports.clear();
});

afterEach(() => jest.restoreAllMocks());

test('a state that vanished is reported once, a new or healthy installation is not', async () => {
  launchAndWrite();
  launchAndWrite();
  expect(await getReportedIds()).toEqual([]);

  storage.remove(ROOT_KEY);
  launchAndWrite();
  expect(await getReportedIds()).toEqual(['persistHealthStateLostFailed']);
  launchAndWrite();
  expect(await getReportedIds()).toHaveLength(1);
});

test('a state from before there was a marker counts as well', async () => {
  storage.set(ROOT_KEY, '{}');
  createPersistHealth().readPersistedItem(ROOT_KEY);
  storage.remove(ROOT_KEY);
  createPersistHealth().readPersistedItem(ROOT_KEY);
  expect(await getReportedIds()).toEqual(['persistHealthStateLostFailed']);
});

test('a storage that keeps nothing is reported and left alone', async () => {
  jest.spyOn(storage, 'set').mockImplementation(() => undefined);
  const health = createPersistHealth();
  expect(health.readPersistedItem(ROOT_KEY)).toBeUndefined();
  expect(health.shouldSkipPersistWrite()).toBe(true);
  expect(await getReportedIds()).toEqual(['persistHealthStorageUnreadableFailed']);
});

test('a failing guard stops nobody from writing', async () => {
  jest.spyOn(storage, 'contains').mockImplementation(() => {
    throw new Error('broken');
  });
  const health = createPersistHealth();
  expect(health.shouldSkipPersistWrite()).toBe(false);
  expect(await getReportedIds()).toEqual(['persistHealthGuardFailed']);
});
