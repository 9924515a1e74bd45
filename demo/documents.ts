import {afterTime, readCatalogue} from './catalogue';
import {DAY, HOUR} from './dates';
import {episodeDocuments} from './episodeDocuments';
import {aiChartDocuments, chartDocuments, homeParts, homes, previewDocuments} from './homeDocuments';
import {actorDocuments, type Documents, seriesDocuments, tagDocuments} from './seriesDocuments';
import {viewerDocuments} from './viewerDocuments';

export {hasMedia, mediaAddress} from './mediaAddress';

/** Then the series begin anew: the last premiere is still to come. */
const SEASON = 28 * DAY;

/**
 * Everything that the hosted document database would hold, in parts: each has documents below its path and
 * is made when the first of them is asked for. Dates count from `since`, the first start, so that premieres come.
 * What viewers did has the same dates at every start: newer ones would be news from another device.
 */
export function demoDocuments(now: number, since = now): Record<string, () => Documents> {
  const whole = readCatalogue();
  const start = now - ((now - since) % SEASON);
  const passed = {
    days: Math.floor(now / DAY) - Math.floor(start / DAY),
    hours: (now - start) / HOUR,
  };
  const catalogue = {...whole, series: afterTime(whole.series, passed)};
  const parts: Record<string, () => Documents> = {
    '': () => ({
      ...Object.fromEntries(Object.entries(homes).map(([id, lang]) => [`mainScreen/${id}`, {lang}])),
      ...viewerDocuments(whole, since),
    }),
    explorePromoVideos: previewDocuments,
    topCharts: () => chartDocuments(catalogue, now),
    nextGenSection: () => aiChartDocuments(catalogue, now),
    tags: () => tagDocuments(catalogue),
    actors: () => actorDocuments(catalogue),
    series: () => seriesDocuments(catalogue, now),
  };
  for (const series of catalogue.series)
    parts[`series/${series.id}`] = () => episodeDocuments(series, catalogue.films);
  for (const id of Object.keys(homes)) Object.assign(parts, homeParts(id, catalogue, now));
  return parts;
}
