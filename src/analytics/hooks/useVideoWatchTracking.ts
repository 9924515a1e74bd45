import {useEffect, useEffectEvent, useRef} from 'react';

import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {getState} from '#/core/store/appStore';
import {selectorAllTags} from '#/state/catalogue/tagsSelectors';

import {AnalyticsModule} from '../AnalyticsModule';
import {getHiddenTagSlugs} from '../remoteConfig/remoteConfigGetters';

const VIDEO_WATCH_MILESTONES = [0, 25, 50, 75, 100];
/** An episode left from here on counts as watched to its end. */
const NEAR_END_PERCENT = 95;
const REPORTED_TAGS = 3;

type Options = {
  /** The position, in the unit of `videoDuration`. */
  progressBar: number;
  videoDuration: number;
  series: Pick<SeriesRecord, 'name' | 'tags'>;
  video: Pick<EpisodeRecord, 'chapterId' | 'position' | 'videoUrl'>;
  isInViewport: boolean;
  genreForTracking: string;
  subGenreForTracking: string;
};

function tagSlugs(tagIds: readonly string[] = []) {
  const hidden = getHiddenTagSlugs();
  return selectorAllTags(getState())
    .filter(({tagId, tagSlug}) => tagIds.includes(tagId) && !hidden.includes(tagSlug))
    .slice(0, REPORTED_TAGS)
    .map(({tagSlug}) => tagSlug)
    .join();
}

/** Logs how far an episode was watched, each milestone once until another episode comes. */
export function useVideoWatchTracking(options: Options) {
  const {progressBar, videoDuration, video, isInViewport} = options;
  const {chapterId} = video;
  const percent =
    videoDuration > 0 ? Math.min(100, Math.round((progressBar / videoDuration) * 100)) : undefined;
  const sent = useRef({chapterId, milestones: new Set<number>()});

  const log = useEffectEvent((milestone: number) => {
    const {series, genreForTracking, subGenreForTracking} = options;
    const parameters = {
      video_title: series.name,
      video_percent: milestone,
      video_episode_num: video.position,
      video_tags: tagSlugs(series.tags),
      video_drama_genre: genreForTracking,
      video_drama_sub_genre: subGenreForTracking,
      video_url: video.videoUrl ?? '',
    };
    AnalyticsModule.getInstance().logEvent('video_watch', parameters, true, true);
  });

  useEffect(() => {
    if (sent.current.chapterId !== chapterId) sent.current = {chapterId, milestones: new Set()};
    if (percent === undefined) return;
    const {milestones} = sent.current;
    const reached = isInViewport
      ? VIDEO_WATCH_MILESTONES.filter(milestone => milestone <= percent)
      : VIDEO_WATCH_MILESTONES.filter(milestone => milestone === 100 && percent >= NEAR_END_PERCENT);
    for (const milestone of reached) {
      if (milestones.has(milestone)) continue;
      milestones.add(milestone);
      log(milestone);
    }
  }, [percent, isInViewport, chapterId]);
}
