import {LocalStorage} from '#/core/storage/LocalStorage';

import {
  addWatchedExploreSeriesIds,
  addWatchedExploreVideoIds,
  getExploreFrozenSeriesIds,
  getExploreSeenVideoIds,
  startExploreFreezeSession,
} from './exploreFreezeSessions';

const KEY = 'exploreFreezeSessionsV1';

test('the four newest visits are remembered, and every clip', () => {
  addWatchedExploreSeriesIds(['nobody has come yet']);
  for (const visit of ['a', 'b', 'c', 'd', 'd', 'e']) {
    startExploreFreezeSession(visit);
    addWatchedExploreSeriesIds([visit, '', visit]);
    addWatchedExploreVideoIds([`${visit}1`]);
  }
  expect(getExploreFrozenSeriesIds()).toEqual(['e', 'd', 'c', 'b']);
  expect([getExploreFrozenSeriesIds(1), getExploreFrozenSeriesIds(0)]).toEqual([['e'], ['e']]);
  expect(getExploreSeenVideoIds()).toEqual(['a1', 'b1', 'c1', 'd1', 'e1']);
});

test.each([
  ['not JSON', [], []],
  ['null', [], []],
  ['{"sessions":[1,{}],"shownVideoIds":"x"}', [], []],
  [
    '{"currentSessionSeriesIds":["a"],"previousExploreSessionSeriesIds":["b"],"currentSessionVideoIds":["v"],"lastExploreOpenRuntimeId":"1"}',
    ['a', 'b'],
    ['v'],
  ],
])('stored as %s', (text, series, clips) => {
  LocalStorage.saveToStorage(KEY, text);
  expect([getExploreFrozenSeriesIds(), getExploreSeenVideoIds()]).toEqual([series, clips]);
});
