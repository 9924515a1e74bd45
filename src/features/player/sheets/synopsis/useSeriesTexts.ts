import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {useAppSelector} from '#/core/store/hooks';
import {localizeSeries} from '#/state/catalogue/localizeSeries';
import {selectorHomeScreenLang} from '#/state/home/mainScreenSelectors';

/** The language in which series are described: that of Home. */
export const useSeriesLanguage = () => useAppSelector(selectorHomeScreenLang) || 'en';

/** The series as its viewers know it; English stands in for missing texts. */
export const useSeriesTexts = (series: SeriesRecord) =>
  localizeSeries(localizeSeries(series, 'en'), useSeriesLanguage());
