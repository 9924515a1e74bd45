import {type CurrentSeries} from '#/core/records/CurrentSeries';
import {type SeriesRecord} from '#/core/records/SeriesRecord';

export function toCurrentSeries(
  series: SeriesRecord,
  language: string,
  isAlternative: boolean,
): CurrentSeries {
  const {videoId, originalName, name, squareCover, coverUrl, seriesType, localization = {}} = series;
  const localCover = localization[language]?.coverUrl || localization.en?.coverUrl;
  return {
    videoId,
    originalName,
    name,
    squareCover,
    coverUrl: localCover || coverUrl,
    seriesType,
    isAlternative,
  };
}
