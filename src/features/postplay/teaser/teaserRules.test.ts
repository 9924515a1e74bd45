import {type ExclusiveTeaserRecord} from '#/core/records/ExclusiveTeaserRecord';

import {decideFinale, isTeaserStepDue} from './teaserRules';

const DAY = 86_400_000;
const release = {finishedAt: 0, releaseAt: 7 * DAY};
const record = (group: 'test' | 'control', releases = {}): ExclusiveTeaserRecord => ({
  group,
  assignedAt: 0,
  assignedSeriesId: 'x',
  releases,
});
const first = {
  teaser: null,
  seriesId: 's',
  isContinued: true,
  isTestArm: true,
  isAccountRestored: true,
  now: 0,
};

test.each([
  ['the first finale assigns a group and starts the wait', {}, {group: 'test', release}],
  ['the others only learn their group', {isTestArm: false}, {group: 'control'}],
  ['nothing is assigned before the account is known', {isAccountRestored: false}, {}],
  ['other series start nothing', {isContinued: false}, {}],
  ['a group stays', {teaser: record('control')}, {}],
  ['one wait at a time', {teaser: record('test', {x: release})}, {}],
  ['after it the next', {teaser: record('test', {x: {finishedAt: 0, releaseAt: 0}})}, {release}],
])('%s', (_, changes, decision) => {
  expect(decideFinale({...first, ...changes})).toEqual(decision);
});

test('the teaser shows once, and only while there is something to wait for', () => {
  const isDue = (changes: object, now = 0) =>
    isTeaserStepDue(record('test', {s: {...release, ...changes}}), 's', now);
  expect([isDue({}), isDue({shownAt: 1}), isDue({}, release.releaseAt)]).toEqual([true, false, false]);
});
