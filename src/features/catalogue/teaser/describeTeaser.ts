import {getExclusiveTeaserSeries} from '#/analytics/remoteConfig/remoteConfigGetters';
import {EExclusiveTeaserType} from '#/core/records/ExclusiveTeaserRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {type TranslationKey} from '#/translations/TranslationKey';

const LABELS: Record<EExclusiveTeaserType, TranslationKey> = {
  [EExclusiveTeaserType.AlternativeEnding]: 'exclusiveTeaserAlternativeEnding',
  [EExclusiveTeaserType.BehindTheScenes]: 'exclusiveTeaserBehindTheScenes',
  [EExclusiveTeaserType.ExclusivePart]: 'exclusiveTeaserExclusivePart',
};

/** How the continuation of a series is announced. */
export function describeTeaser(
  {videoId, coverUrl}: Pick<SeriesRecord, 'videoId' | 'coverUrl'>,
  type?: EExclusiveTeaserType,
) {
  const entry = getExclusiveTeaserSeries().find(({seriesId}) => seriesId === videoId);
  return {
    labelKey: LABELS[type ?? entry?.type ?? EExclusiveTeaserType.ExclusivePart],
    coverUrl: entry?.coverUrl || coverUrl,
  };
}
