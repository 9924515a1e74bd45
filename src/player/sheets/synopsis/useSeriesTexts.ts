import {localizeSeries} from '#/catalogue/rules/localizeSeries';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {useAppSelector} from '#/core/store/hooks';
import {selectorHomeScreenLang} from '#/home/state/mainScreenSelectors';

/** The language in which series are described: that of Home. */
export const useSeriesLanguage = () => useAppSelector(selectorHomeScreenLang) || 'en';

/** The series as its viewers know it; English stands in for missing texts. */
export const useSeriesTexts = (series: SeriesRecord) =>
  localizeSeries(localizeSeries(series, 'en'), useSeriesLanguage());
