import {type SearchClient, type SearchRequest, type SearchResult} from '#/platform/search/SearchClient';

/**
 * A search state forgets what it was asked for once that fails, and would ask for the search before. So it only sees
 * a slow answer, until `tryAgain` brings one.
 */
export function createPatientClient(client: SearchClient, onFailureChange: (hasFailed: boolean) => void) {
  let newest: readonly SearchRequest[] = [];
  let tryAgain = () => {};

  async function search<Hit>(requests: readonly SearchRequest[]): Promise<{results: SearchResult<Hit>[]}> {
    newest = requests;
    // A search may begin while React draws, which forbids to tell of it at once.
    await undefined;
    const tell = (hasFailed: boolean) => newest === requests && onFailureChange(hasFailed);
    tell(false);
    try {
      return await client.search<Hit>(requests);
    } catch {
      tell(true);
      return new Promise(resolve => {
        if (newest === requests) tryAgain = () => resolve(search(requests));
      });
    }
  }
  return {client: {search}, tryAgain: () => tryAgain()};
}
