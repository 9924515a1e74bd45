import i18next from 'i18next';
import {useEffect, useState} from 'react';

import {type DownloadEpisode} from '#/core/records/DownloadEpisode';
import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {useAppSelector} from '#/core/store/hooks';
import {getDownloadCacheKey} from '#/features/playback/source/getDownloadCacheKey';
import {videoDownloads} from '#/platform/downloads/videoDownloads';
import {selectorCompletedEpisodes} from '#/state/downloads/downloadViews';

/** A player loads the file at once: its address must be known before. */
async function toRecord(episode: DownloadEpisode): Promise<EpisodeRecord> {
  const {id, position, videoUrl, vid, bytePosterUrl, subtitleLang, subtitlePath} = episode;
  return {
    id,
    chapterId: id,
    position,
    title: position > 0 ? i18next.t('episodeNumber', {0: position}) : i18next.t('trailer'),
    videoUrl: await videoDownloads.findFile(getDownloadCacheKey(videoUrl)).catch(() => undefined),
    vid,
    posterUrl: bytePosterUrl,
    // There is one language, whatever the viewer would choose: English stands in for all.
    ...(subtitlePath && {subs: {[subtitleLang || 'en']: subtitlePath, en: subtitlePath}}),
  };
}

/** The series' downloads as the player takes them; undefined until the first ones can be played. */
export function useOfflineEpisodes(seriesId: string) {
  const completed = useAppSelector(state => selectorCompletedEpisodes(state, seriesId));
  const [records, setRecords] = useState<ReadonlyMap<string, EpisodeRecord>>();
  const missing = completed.filter(({id}) => !records?.has(id));
  const missingIds = missing.map(({id}) => id).join();
  useEffect(() => {
    if (missingIds === '') return;
    let isDropped = false;
    void Promise.all(missing.map(toRecord)).then(found => {
      if (!isDropped)
        setRecords(old => new Map([...(old ?? []), ...found.map(one => [one.id, one] as const)]));
    });
    return () => {
      isDropped = true;
    };
    // The list is made anew with every report of a download; what is missing from it seldom changes.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [missingIds]);
  return {
    isEmpty: completed.length === 0,
    episodes: records && completed.flatMap(({id}) => records.get(id) ?? []),
  };
}
