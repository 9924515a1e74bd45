import {EExclusiveTeaserGroup, type ExclusiveTeaserRecord} from '#/core/records/ExclusiveTeaserRecord';

import {
  getPendingExclusiveTeaser,
  getUnopenedContinuationId,
  mergeExclusiveTeaser,
} from './exclusiveTeaserRules';

const record = (
  group: EExclusiveTeaserGroup,
  releases: ExclusiveTeaserRecord['releases'],
): ExclusiveTeaserRecord => ({group, assignedAt: 0, assignedSeriesId: 'x', releases});

test("the account's stored copy adds to the device's record", () => {
  const local = record(EExclusiveTeaserGroup.Control, {
    x: {finishedAt: 1, releaseAt: 2},
    y: {finishedAt: 3, releaseAt: 4},
  });
  const remote = record(EExclusiveTeaserGroup.Test, {x: {finishedAt: 1, releaseAt: 9, openedAt: 5}});
  expect(mergeExclusiveTeaser(local, remote)).toEqual({
    ...local,
    releases: {x: {finishedAt: 1, releaseAt: 2, openedAt: 5}, y: {finishedAt: 3, releaseAt: 4}},
  });
  expect(mergeExclusiveTeaser(null, undefined)).toBeNull();
  expect(mergeExclusiveTeaser(null, remote)).toEqual(remote);
});

test('a release is out from its very moment', () => {
  const releases = {x: {finishedAt: 0, releaseAt: 10}};
  expect(getPendingExclusiveTeaser(releases, 9)?.seriesId).toBe('x');
  expect(getPendingExclusiveTeaser(releases, 10)).toBeNull();
  expect(getUnopenedContinuationId(releases, 10)).toBe('x');
});
