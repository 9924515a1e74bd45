import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {getSeriesAnalyticsParams} from '#/analytics/seriesParameters';
import {type PlayerRouteParams} from '#/core/records/PlayerRouteParams';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {dispatch, getState} from '#/core/store/appStore';
import {
  selectorAiServingConfigGroup,
  selectorAiUserAttributes,
} from '#/features/library/recommendations/aiSelectors';
import {computeAiAttribution} from '#/features/library/recommendations/computeAiAttribution';
import {logAiUserEvent} from '#/features/library/recommendations/logAiUserEvent';
import {describeSeriesKind} from '#/features/playback/events/describeEpisode';
import {includesGifExtension} from '#/features/playback/rules/includesGifExtension';
import {
  selectorAiMainScreenAttributionToken,
  selectorAiMainScreenSeries,
} from '#/state/home/mainScreenSelectors';
import {
  selectorAiExitAttributionToken,
  selectorAiExitSeries,
} from '#/state/library/recommendedSeriesSelectors';
import {clearSeriesAiAttribution, setSeriesAiAttribution} from '#/state/library/recommendedSeriesSlice';
import {selectorWatchHistoryById} from '#/state/library/watchHistorySelectors';

/** Cards of the creator's channel tell their place in the list. */
const isCreatorPlace = (place = '') => place.startsWith('kelvoran_');

function logOpening(series: SeriesRecord, route: PlayerRouteParams) {
  const {place, placeId, aiSource, order, option, startType} = route;
  const history = selectorWatchHistoryById(getState(), series.videoId);
  const listPlace = placeId === undefined ? undefined : String(placeId);
  const names = getSeriesAnalyticsParams(series);
  const analytics = AnalyticsModule.getInstance();

  analytics.logEvent('series_open', {
    place: route.seriesOpenPlace ?? place,
    ...names,
    episode_number: String(order ?? (history?.currentEpisode || 1)),
    action: history ? 'continue' : 'started',
    type: '',
    is_gif: includesGifExtension(route.series.coverUrl),
    ...describeSeriesKind(series),
    ...(option && {option}),
    ...(isCreatorPlace(place) && listPlace && {slot_index: listPlace}),
    ai_source: aiSource ?? 'none',
    ...(aiSource && listPlace && {ai_position: listPlace}),
    serving_config: selectorAiServingConfigGroup(getState()),
    ...(startType && {start_type: startType}),
  });
  analytics.logEvent('series_started', {place, place_id: placeId, ...names});
  analytics.logEvent('section_shown', {
    place: route.section ?? place ?? 'Player',
    id: 'Player',
  });
}

/** The recommendation service learns what became of its answers. */
function attributeOpening(seriesId: string, aiSource?: string) {
  const state = getState();
  const attribution = computeAiAttribution(seriesId, aiSource, {
    main_screen: {
      series: selectorAiMainScreenSeries(state),
      token: selectorAiMainScreenAttributionToken(state),
    },
    exit: {series: selectorAiExitSeries(state), token: selectorAiExitAttributionToken(state)},
  });
  dispatch(
    attribution ? setSeriesAiAttribution({seriesId, attribution}) : clearSeriesAiAttribution(seriesId),
  );
  void dispatch(
    logAiUserEvent({
      eventType: 'view-item',
      seriesId,
      attributionToken: attribution?.token,
      attributes: selectorAiUserAttributes(state),
      dedupKey: `view-item:${seriesId}`,
    }),
  );
}

export function reportSeriesOpen(series: SeriesRecord, route: PlayerRouteParams) {
  logOpening(series, route);
  attributeOpening(series.videoId, route.aiSource);
}
