import {readCatalogue} from './catalogue';
import {episodeDocuments} from './episodeDocuments';
import {aiChartDocuments, chartDocuments, homeDocuments, homes, previewDocuments} from './homeDocuments';
import {actorDocuments, type Documents, seriesDocuments, tagDocuments} from './seriesDocuments';
import {viewerDocuments} from './viewerDocuments';

export {hasMedia, mediaAddress} from './mediaAddress';

/**
 * Everything that the hosted document database would hold, with dates around `now`, in parts: each has
 * documents below its path and is made when the first of them is asked for. What viewers did has the same dates at
 * every start: newer ones would be news from another device.
 */
export function demoDocuments(now: number, since = now): Record<string, () => Documents> {
  const catalogue = readCatalogue();
  const parts: Record<string, () => Documents> = {
    '': () => ({
      ...Object.fromEntries(Object.entries(homes).map(([id, lang]) => [`mainScreen/${id}`, {lang}])),
      ...previewDocuments(),
      ...viewerDocuments(catalogue, since),
    }),
    topCharts: () => chartDocuments(catalogue, now),
    nextGenSection: () => aiChartDocuments(catalogue, now),
    tags: () => tagDocuments(catalogue),
    actors: () => actorDocuments(catalogue),
    series: () => seriesDocuments(catalogue, now),
  };
  for (const series of catalogue.series)
    parts[`series/${series.id}`] = () => episodeDocuments(series, catalogue.films);
  for (const id of Object.keys(homes)) parts[`mainScreen/${id}`] = () => homeDocuments(id, catalogue, now);
  return parts;
}
