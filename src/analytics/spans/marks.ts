import {cancelSpan, setSpanAttribute, startSpan, stopSpan} from './spans';

const SAMPLED_BY_A_QUARTER = ['remote_config', 'onboarding_language', 'byteplus'];
const SERVICES_STARTED_AT_LAUNCH = ['appsflyer', 'remote_config', 'byteplus'];

export const markAppReadyBegin = () => startSpan('app_ready', 'app.lifecycle');
export function markAppReadyEnd(isClosedByWatchdog = false) {
  if (isClosedByWatchdog) setSpanAttribute('app_ready', 'fallback', true);
  return stopSpan('app_ready');
}

export const markServiceInitStart = (service: string) =>
  startSpan(`service_init_${service}`, 'app.init', {}, SAMPLED_BY_A_QUARTER.includes(service) ? 0.25 : 0.7);
export const markServiceInitEnd = (service: string, isSuccess = true) =>
  stopSpan(`service_init_${service}`, isSuccess);
export const markAllServicesStart = () => SERVICES_STARTED_AT_LAUNCH.forEach(markServiceInitStart);

/** From the tap on a series to its first frame. */
export const markSeriesTapStart = (seriesId: string, place: string) =>
  startSpan('tt_start_series', 'ui.load', {series_id: seriesId, place});
export const markSeriesFirstFrame = () => stopSpan('tt_start_series');
export const cancelSeriesTTFF = () => cancelSpan('tt_start_series');

export const markDeepLinkTTFFStart = (seriesId: string, isFirstSeen: boolean, source: string) =>
  startSpan('tt_start_deeplink_series', 'ui.load', {series_id: seriesId, is_first_seen: isFirstSeen, source});
export const markDeepLinkTTFFEnd = () => stopSpan('tt_start_deeplink_series');
export const cancelDeepLinkTTFF = () => cancelSpan('tt_start_deeplink_series');

export const markEpisodeStartTTS = () => startSpan('episode_start_tts', 'ui.load', {}, 0.05);
export const markEpisodeStartTTSEnd = () => stopSpan('episode_start_tts');
export const cancelEpisodeStartTTS = () => cancelSpan('episode_start_tts');

export const markRecommendedSeriesTTFFStart = () =>
  startSpan('tt_start_recommended_series', 'ui.load', {}, 0.25);
export const markRecommendedSeriesTTFFEnd = () => stopSpan('tt_start_recommended_series');
export const cancelRecommendedSeriesTTFF = () => cancelSpan('tt_start_recommended_series');
