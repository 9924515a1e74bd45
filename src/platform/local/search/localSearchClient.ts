/*
 * Runs the catalogue search over the local database: `documents` gives it lists and single
 * documents, from which an index is read by its name.
 */
import {networkControls} from '#/platform/network/network';
import {createCatalogueSearch} from '#/platform/search/createCatalogueSearch';
import {type SearchClient} from '#/platform/search/SearchClient';
import {readSeriesIndex} from '#/platform/search/seriesIndex';

import {documentControls} from '../documents/localDocuments';

const documents = {
  list: documentControls.list,
  getAll: (paths: readonly string[]) => Promise.all(paths.map(documentControls.get)),
};
const {search} = createCatalogueSearch(name => readSeriesIndex(name, documents));

/** Answers for the hosted search service, over the series of the local document database. */
export const localSearchClient: SearchClient = {
  async search(requests) {
    // Checked at each search, so going offline takes effect with the next request.
    if (!networkControls.isOnline) throw new Error('The search service is unreachable.');
    return search(requests);
  },
};
