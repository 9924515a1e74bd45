import {type SeriesRecord} from '#/core/records/SeriesRecord';

type Series = Pick<SeriesRecord, 'videoId' | 'isPrePremiere' | 'isGoldExclusive'>;

/** The series with which the viewer began is theirs already: nothing marks it as something to get. */
export const isOnboardingSeriesBadgeHidden = (series: Series, onboardingSeriesId?: string | null) =>
  series.videoId === onboardingSeriesId && Boolean(series.isPrePremiere || series.isGoldExclusive);
