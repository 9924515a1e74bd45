import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {type WatchHistoryEntry} from '#/core/records/WatchHistoryEntry';
import {selectPremiereSeriesByReleaseTime} from '#/features/catalogue/releases/premiere';
import {byLikes} from '#/features/catalogue/series/byLikes';
import {withoutRemovedSeries} from '#/features/catalogue/series/withoutRemovedSeries';
import {localizeSeries} from '#/state/catalogue/localizeSeries';

type List = readonly SeriesRecord[];
type SeriesById = Readonly<Partial<Record<string, SeriesRecord>>>;

function toWidgetFields(series: SeriesRecord, homeScreenLang?: string | null) {
  const {videoId, name, coverUrl} = localizeSeries(series, homeScreenLang || 'en');
  return {seriesId: videoId, seriesName: name, coverUrl};
}

type PremiereLists = {
  comingSoonSeries: List;
  releasedSeries: List;
  rawComingSoonSeries: List;
  homeScreenLang?: string | null;
  now: number;
};

/** The premiere that the widget shows from two days before its release until the day after. */
export function getPremiereWidgetData({
  comingSoonSeries,
  releasedSeries,
  rawComingSoonSeries,
  homeScreenLang,
  now,
}: PremiereLists) {
  const lists = {
    earlyAccessComingSoon: comingSoonSeries,
    prodReleased: releasedSeries,
    rawComingSoon: rawComingSoonSeries,
  };
  const premiere = selectPremiereSeriesByReleaseTime(lists, now);
  if (!premiere) return undefined;
  const {series, releaseDate, isReleased} = premiere;
  return {
    type: 'premiere' as const,
    ...toWidgetFields(series, homeScreenLang),
    releaseDate: releaseDate.toISOString(),
    isReleased,
  };
}

/** A number that stays the same for the device's day and changes with the next. */
export function hashDay(date: Date) {
  let hash = 0;
  for (const sign of `${date.getFullYear()}-${date.getMonth()}-${date.getDate()}`)
    hash = (Math.imul(hash, 31) + sign.charCodeAt(0)) | 0;
  return Math.abs(hash);
}

const pickOfTheDay = (series: List, day: Date) => series[hashDay(day) % series.length];

type RecommendationSources = {
  allSeriesById: SeriesById;
  watchHistoryMap: Readonly<Partial<Record<string, WatchHistoryEntry>>>;
  goldExclusiveSeries: List;
  exclusiveSeries: List;
  homeScreenLang?: string | null;
  minLikes: number;
  topFallbackCount: number;
  day: Date;
};

/** One of the popular series that the viewer hasn't finished, another each day. */
export function getRecommendationWidgetData({
  allSeriesById,
  watchHistoryMap,
  goldExclusiveSeries,
  exclusiveSeries,
  homeScreenLang,
  minLikes,
  topFallbackCount,
  day,
}: RecommendationSources) {
  const known = withoutRemovedSeries(
    Object.values(allSeriesById).filter(
      (series): series is SeriesRecord => series?.status === 'prod' && !series.isRemoveContentApp,
    ),
  );
  const exclusiveIds = new Set([...goldExclusiveSeries, ...exclusiveSeries].map(({videoId}) => videoId));
  const popular = known.filter(
    ({videoId, likes = minLikes, isGoldExclusive, isPrePremiere}) =>
      likes >= minLikes &&
      !isGoldExclusive &&
      !isPrePremiere &&
      !exclusiveIds.has(videoId) &&
      !watchHistoryMap[videoId]?.finished,
  );
  const mostLiked = known.sort(byLikes).slice(0, topFallbackCount);
  const series = pickOfTheDay(popular.length ? popular : mostLiked, day);
  return series && {type: 'recommendation' as const, ...toWidgetFields(series, homeScreenLang)};
}
