/*
 * Works out the download speed of a series from the bytes its episodes hold together, against a
 * sample kept per series in memory.
 */
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {dispatch, getState} from '#/core/store/appStore';
import {clock} from '#/platform/clock/clock';
import {selectorDownloadEpisodesBySeriesId} from '#/state/downloads/downloadSelectors';
import {updateSeriesSpeed} from '#/state/downloads/downloadSlice';

const samples = new Map<string, {bytes: number; time: number}>();

/** At most once a second, from what has come since the last time. */
export function measureDownloadSpeed(seriesId: string) {
  const episodes = Object.values(selectorDownloadEpisodesBySeriesId(getState(), seriesId));
  const bytes = episodes.reduce((sum, episode) => sum + (episode?.downloadedBytes ?? 0), 0);
  const time = clock.monotonicNow();
  const last = samples.get(seriesId);
  if (last && time - last.time < ONE_SECOND_IN_MS) return;
  // The first call just leaves a sample. If 1,000 bytes become 4,000 within 1,500 ms, the speed is
  // 3,000 * 1,000 / 1,500 = 2,000 bytes a second.
  samples.set(seriesId, {bytes, time});
  if (!last) return;
  // Episodes may have been deleted since.
  const speed = (Math.max(0, bytes - last.bytes) * ONE_SECOND_IN_MS) / (time - last.time);
  dispatch(updateSeriesSpeed({seriesId, speed}));
}
