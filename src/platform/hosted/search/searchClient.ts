import {type LegacySearchMethodProps, liteClient} from 'algoliasearch/lite';

import {createCatalogueSearch} from '#/platform/search/createCatalogueSearch';
import {type SearchClient, type SearchRequest, type SearchResult} from '#/platform/search/SearchClient';
import {setting} from '#/platform/settings/settings';

import {readKeptIndex} from './readKeptIndex';

const [appId, key] = [setting('ALGOLIA_APP_ID'), setting('ALGOLIA_API_KEY')];

let client: ReturnType<typeof liteClient> | undefined;

const searchService: SearchClient = {
  async search<Hit>(requests: readonly SearchRequest[]) {
    client ??= liteClient(appId, key);
    const {results} = await client.search<Hit>([...requests] as LegacySearchMethodProps);
    return {results: results as SearchResult<Hit>[]};
  },
};

/** Without the service the app looks through the catalogue itself. */
export const searchClient = appId && key ? searchService : createCatalogueSearch(readKeptIndex);
