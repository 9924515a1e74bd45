import {
  getIsLiveActionAnalyticsParam,
  getSeriesAnalyticsParams,
  getSeriesTypeAnalyticsParam,
} from '#/analytics/seriesParameters';
import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {getState} from '#/core/store/appStore';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {selectorIsHorizontalFormat, selectorSubtitlesLang} from '#/state/playback/playerSelectors';

import {getScreenOrientationParam} from '../rules/getScreenOrientationParam';
import {resolveSubtitleLanguage} from '../rules/resolveSubtitleLanguage';
import {resolveVideoSource} from '../source/resolveVideoSource';
import {selectSourceSettings} from '../source/SourceSettings';

/** What every event about a playing episode says of it. */
export function describeEpisode(series: SeriesRecord, video: EpisodeRecord) {
  const state = getState();
  const subtitleLanguage = resolveSubtitleLanguage(
    video,
    selectorSubtitlesLang(state),
    selectorLanguage(state),
  );
  return {
    ...getSeriesAnalyticsParams(series),
    episode_number: String(video.position),
    subtitle_lang: subtitleLanguage ?? 'off',
    video_lang: resolveVideoSource(video, selectSourceSettings(state)).audioLanguage,
  };
}

/** What starts and ends of episodes say beside that. */
export const describeSeriesKind = (series: SeriesRecord) => ({
  series_type: getSeriesTypeAnalyticsParam(series),
  is_live_action: getIsLiveActionAnalyticsParam(series),
  screen_orientation: getScreenOrientationParam(selectorIsHorizontalFormat(getState())),
});

/** Seconds as events send them. */
export const toMilliseconds = (seconds: number) => String(Math.ceil(seconds * 1000));
