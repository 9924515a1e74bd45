import {loadCatalogue} from './catalogue';
import {episodeDocuments} from './episodeDocuments';
import {chartDocuments, homeDocuments, previewDocuments} from './homeDocuments';
import {type Documents, peopleAndTagDocuments, seriesDocuments} from './seriesDocuments';
import {viewerDocuments} from './viewerDocuments';

/** Everything that the hosted document database would hold, by path, with dates around `now`. */
export async function loadDemoDocuments(now: number): Promise<Documents> {
  const catalogue = await loadCatalogue();
  return {
    ...seriesDocuments(catalogue, now),
    ...episodeDocuments(catalogue),
    ...peopleAndTagDocuments(catalogue),
    ...homeDocuments(catalogue, now),
    ...chartDocuments(catalogue, now),
    ...previewDocuments(),
    ...viewerDocuments(catalogue, now),
  };
}
