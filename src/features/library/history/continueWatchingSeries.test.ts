import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {clearAllConfigOverrides, setConfigOverride} from '#/core/storage/configOverrides';
import {createAppStore} from '#/shell/store/createAppStore';
import {getSeriesByIdsListRequest} from '#/state/catalogue/seriesRequests';
import {getWatchHistoryRequest} from '#/state/library/watchHistoryRequests';

import {
  selectContinueWatchingSeries,
  selectorLastUnFinishedSeries,
  selectWatchedSeries,
} from './continueWatchingSeries';

const entry = (id: string) => ({
  id,
  updatedAt: '2027',
  currentEpisode: 3,
  finished: false,
  isAlternative: false,
});

afterEach(clearAllConfigOverrides);

function watch(...ids: string[]) {
  const {store} = createAppStore();
  const page = {data: ids.map(entry), lastVisible: null, isLoadMore: false};
  store.dispatch(getWatchHistoryRequest.fulfilled(page, {userId: 'u'}));
  const read = (...found: string[]) => {
    const records = found.map(id => ({id, videoId: id}) as SeriesRecord);
    store.dispatch(getSeriesByIdsListRequest.fulfilled(records, {seriesIds: ids}));
  };
  const shown = () => selectContinueWatchingSeries(store.getState())?.map(({videoId}) => videoId);
  return {store, read, shown};
}

test('the place of watched series is kept until it is known that they are gone', () => {
  const {read, shown} = watch('gone');
  expect(shown()).toBeUndefined();
  read();
  expect(shown()).toEqual([]);
});

test('a series that configuration removes is offered nowhere', () => {
  setConfigOverride('remove_content_data', '["removed"]');
  const {store, read, shown} = watch('removed', 'there');
  read('removed', 'there');
  expect(shown()).toEqual(['there']);
  expect(selectWatchedSeries(store.getState())).toHaveLength(1);
  expect(selectorLastUnFinishedSeries(store.getState())).toBe('there');
});
