import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {useAppSelector} from '#/core/store/hooks';
import {selectorIsExclusiveContinuationOut} from '#/state/catalogue/exclusiveTeaserSelectors';

type Counted = Pick<SeriesRecord, 'videoId'> &
  Partial<Pick<SeriesRecord, 'totalEpisodes' | 'totalAlternativeEpisodes' | 'totalAdditionalEpisodes'>>;

/** Additional episodes count from their release on, and never for the alternative set. */
export function getSeriesTotalEpisodes(
  series: Counted | undefined,
  {isAlternative, withAdditional}: {isAlternative?: boolean; withAdditional: boolean},
) {
  if (isAlternative) return series?.totalAlternativeEpisodes;
  const total = series?.totalEpisodes;
  return typeof total === 'number' && withAdditional ? total + (series?.totalAdditionalEpisodes ?? 0) : total;
}

/** For showing beside how far the viewer is, whose history says which set they watch. */
export function useSeriesTotalEpisodes(series: Counted | undefined, isAlternative?: boolean) {
  const withAdditional = useAppSelector(
    state => series !== undefined && selectorIsExclusiveContinuationOut(state, series.videoId),
  );
  return getSeriesTotalEpisodes(series, {isAlternative, withAdditional});
}
