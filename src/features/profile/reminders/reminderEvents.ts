import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {getSeriesAnalyticsParams} from '#/analytics/seriesParameters';
import {type SeriesRecord} from '#/core/records/SeriesRecord';

export type RemindedSeries = Pick<SeriesRecord, 'videoId' | 'name'> &
  Partial<Pick<SeriesRecord, 'originalName' | 'releaseDate'>>;

/** Of a series of the creator's channel. */
export const getKelvoranReminderParams = (series: RemindedSeries, isSet: boolean, place: string) => ({
  ...getSeriesAnalyticsParams(series),
  release_date: series.releaseDate,
  action: isSet ? 'set' : 'unset',
  place,
});

export const logKelvoranReminder = (series: RemindedSeries, isSet: boolean, place: string) =>
  AnalyticsModule.getInstance().logEvent(
    'kelvoran_reminder_set',
    getKelvoranReminderParams(series, isSet, place),
  );
