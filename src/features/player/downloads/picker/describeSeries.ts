import {type DownloadSeriesMeta} from '#/core/records/DownloadEpisode';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {localizeSeries} from '#/state/catalogue/localizeSeries';

/** What stays with the downloads, for times without a network. */
export function describeSeries(
  series: SeriesRecord,
  language: string,
  totalEpisodes: number,
): DownloadSeriesMeta {
  const {
    name,
    description = '',
    coverUrl,
    resizeMode,
    seriesType,
    ageRestricted,
  } = localizeSeries(series, language || 'en');
  return {
    name,
    description,
    coverUrl,
    totalEpisodes,
    resizeMode,
    seriesType,
    ageRestricted: Boolean(ageRestricted),
  };
}
