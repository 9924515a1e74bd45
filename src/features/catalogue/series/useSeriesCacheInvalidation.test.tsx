import {act, renderHook, waitFor} from '@testing-library/react-native';

import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {clearAllConfigOverrides, setConfigOverride} from '#/core/storage/configOverrides';
import {documentControls} from '#/platform/local/documents/localDocuments';
import {createAppStore} from '#/shell/store/createAppStore';
import {setRemoteConfigInit} from '#/state/app/appSlice';
import {getSeriesByIdsListRequest} from '#/state/catalogue/seriesRequests';
import {selectorSeriesById} from '#/state/catalogue/seriesSelectors';
import {getWatchHistoryRequest} from '#/state/library/watchHistoryRequests';
import {inStore} from '#tests/inStore';

import {useSeriesCacheInvalidation} from './useSeriesCacheInvalidation';

afterEach(clearAllConfigOverrides);

test('series that changed since the last start are read anew, also when the history came first', async () => {
  await documentControls.set('series/seen', {videoId: 'seen', name: 'New name'});
  const {store} = createAppStore();
  const entry = {id: 'seen', updatedAt: '2027', currentEpisode: 3, finished: false, isAlternative: false};
  const page = {data: [entry], lastVisible: null, isLoadMore: false};
  store.dispatch(getWatchHistoryRequest.fulfilled(page, {userId: 'u'}));
  const old = {id: 'seen', videoId: 'seen', name: 'Old name'} as SeriesRecord;
  store.dispatch(getSeriesByIdsListRequest.fulfilled([old], {seriesIds: ['seen']}));

  setConfigOverride('main_screen_cache_key', 'changed');
  renderHook(useSeriesCacheInvalidation, inStore(store));
  act(() => void store.dispatch(setRemoteConfigInit(true)));
  await waitFor(() => expect(selectorSeriesById(store.getState(), 'seen')?.name).toBe('New name'));
});
