import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {LocalStorage} from '#/core/storage/LocalStorage';
import {createAppStore} from '#/shell/store/createAppStore';
import {getLastTwoMonthsSeriesByLikesRequest} from '#/state/catalogue/latestSeriesRequests';

import {rememberPremiere, selectPremiereToShow} from './premiereToShow';

test('new series take turns, each three times at most', () => {
  LocalStorage.saveToStorage('NEW_SERIES_MODAL_SHOW_COUNTS', '[broken');
  const {store} = createAppStore();
  const series = ['A', 'B', 'C'].map(videoId => ({videoId}) as SeriesRecord);
  store.dispatch(getLastTwoMonthsSeriesByLikesRequest.fulfilled(series, undefined));
  const shown = Array.from({length: 10}, () => {
    const premiere = selectPremiereToShow(store.getState());
    if (premiere) rememberPremiere(premiere, store.getState());
    return premiere?.videoId;
  });
  expect(shown).toEqual([...'ABCABCABC', undefined]);
});
