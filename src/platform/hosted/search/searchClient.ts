import {type LegacySearchMethodProps, liteClient} from 'algoliasearch/lite';

import {type SearchClient, type SearchRequest, type SearchResult} from '#/platform/search/SearchClient';
import {setting} from '#/platform/settings/settings';

let client: ReturnType<typeof liteClient> | undefined;

export const searchClient: SearchClient = {
  async search<Hit>(requests: readonly SearchRequest[]) {
    // It refuses to be made without its settings.
    client ??= liteClient(setting('ALGOLIA_APP_ID'), setting('ALGOLIA_API_KEY'));
    const {results} = await client.search<Hit>([...requests] as LegacySearchMethodProps);
    return {results: results as SearchResult<Hit>[]};
  },
};
