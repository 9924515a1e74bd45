import {clockControls} from '#/platform/clock/clock';
import {crashReports} from '#/platform/crashReporter/crashReporter';
import {localAnalytics} from '#/platform/local/analytics/localAnalytics';
import {remoteConfigControls} from '#/platform/local/remoteConfig/localRemoteConfig';
import {remoteConfigService} from '#/platform/services';
import {createAppStore} from '#/shell/store/createAppStore';

import {clearExperimentAssignments} from './experimentAssignments';
import {syncExperimentAssignments} from './syncExperimentAssignments';

const slot = (name: string, variation: string, start = '2026-01-01') => ({
  name,
  variation_id: variation,
  start_date: start,
});

async function configure(values: Record<string, unknown>) {
  remoteConfigControls.update({enable_ab_home_look: '', enable_ab_synopsis: '', ...values});
  await remoteConfigService.activate();
}

async function sync(userId?: string) {
  localAnalytics.clear();
  await syncExperimentAssignments({userId, isTestConfig: false});
  return localAnalytics
    .events()
    .map(({parameters}) => [parameters.experiment_key, parameters.variation_id, parameters.assigned_at]);
}

beforeAll(() => createAppStore());
beforeEach(() => {
  clearExperimentAssignments();
  clockControls.set('2027-03-01T10:00:00.500Z');
});
afterEach(() => clockControls.reset());

test('each variation is reported once for each user, with the time when it was first seen', async () => {
  await configure({
    enable_ab_1: slot('look', 'a'),
    enable_ab_2: slot('look', 'a'),
    enable_ab_3: slot('x', 'y', ' '),
  });
  expect(await sync()).toEqual([]);
  clockControls.set('2027-03-02T10:00:00Z');
  expect(await sync('A')).toEqual([['look', 'a', '2027-03-01T10:00:00Z']]);
  expect(await sync('A')).toEqual([]);

  await configure({enable_ab_1: slot('look', 'b'), enable_ab_2: ''});
  expect(await sync('A')).toEqual([['look', 'b', '2027-03-02T10:00:00Z']]);
  expect(await sync('B')).toEqual([['look', 'b', '2027-03-02T10:00:00Z']]);
});

test('two syncs at once report once', async () => {
  await configure({enable_ab_1: slot('look', 'a'), enable_ab_2: ''});
  localAnalytics.clear();
  const viewer = {userId: 'A', isTestConfig: false};
  await Promise.all([syncExperimentAssignments(viewer), syncExperimentAssignments(viewer)]);
  expect(localAnalytics.events()).toHaveLength(1);
});

test('two variations of one experiment are a conflict: reported once, assigned to nobody', async () => {
  crashReports.clear();
  await configure({enable_ab_1: slot('look', 'a'), enable_ab_2: slot('look', 'b')});
  expect([await sync('A'), await sync('A')]).toEqual([[], []]);
  expect(crashReports.errors().map(({error}) => error.message)).toEqual(['Variation conflict: look']);
});
