import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {setConfigOverride} from '#/core/storage/configOverrides';
import {clock, clockControls} from '#/platform/clock/clock';
import {createAppStore} from '#/shell/store/createAppStore';
import {setRemoteConfigInit} from '#/state/app/appSlice';
import {dismissWidgetBannerInNew, setWidgetFirstOpenedFromWidget} from '#/state/profile/userSlice';

import {selectIsWidgetBannerVisible} from './useWidgetBanner';
import {getRecommendationWidgetData, hashDay} from './widgetSeries';

afterEach(() => clockControls.reset());

const prod = (videoId: string, facts: Partial<SeriesRecord> = {}) =>
  ({videoId, name: videoId, coverUrl: '', status: 'prod', likes: 500, ...facts}) as SeriesRecord;

test('recommends a popular series that is neither finished nor exclusive, else one of the most liked', () => {
  const day = new Date(2025, 0, 5);
  expect(hashDay(day)).toBe(1921500404);
  const recommend = (...series: SeriesRecord[]) =>
    getRecommendationWidgetData({
      allSeriesById: Object.fromEntries(series.map(each => [each.videoId, each])),
      watchHistoryMap: {finished: {finished: true}},
      goldExclusiveSeries: [prod('gold')],
      exclusiveSeries: [],
      homeScreenLang: 'de',
      minLikes: 400,
      topFallbackCount: 1,
      day,
    });
  const others = [prod('finished', {likes: 900}), prod('gold'), prod('unpopular', {likes: 1})];
  const open = prod('open', {localization: {de: {name: 'Offen'}}});
  expect(recommend(...others, open)).toMatchObject({seriesId: 'open', seriesName: 'Offen'});
  expect(recommend(...others)?.seriesId).toBe('finished');
  expect(recommend()).toBeUndefined();
});

test('the banner rests for three days after its first closing and never comes back after the second', () => {
  setConfigOverride('widget_data', '{"enableWidget":true,"showInNew":true}');
  clockControls.set('2030-01-01T12:00:00Z');
  const closedAt = clock.now();
  const {store} = createAppStore();
  const isVisible = () => selectIsWidgetBannerVisible(store.getState());
  expect(isVisible()).toBe(false);
  store.dispatch(setRemoteConfigInit(true));
  expect(isVisible()).toBe(true);
  store.dispatch(dismissWidgetBannerInNew(closedAt));
  clockControls.set('2030-01-04T11:59:59Z');
  expect(isVisible()).toBe(false);
  clockControls.set('2030-01-04T12:00:09Z');
  expect(isVisible()).toBe(true);
  store.dispatch(setWidgetFirstOpenedFromWidget(true));
  expect(isVisible()).toBe(false);
  store.dispatch(setWidgetFirstOpenedFromWidget(false));
  store.dispatch(dismissWidgetBannerInNew(closedAt));
  clockControls.set('2031-01-01T12:00:00Z');
  expect(isVisible()).toBe(false);
});
