/** "attribute:value", or a list of which one must hold. */
export type FacetFilter = string | readonly FacetFilter[];

/** What a search state or a caller asks of one index. Unset parameters take the index's own defaults. */
export type SearchParameters = {
  query?: string;
  /** Conditions over the records' fields, such as `status:prod AND NOT id:a AND likes>15000`. */
  filters?: string;
  /** Records that pass these rank first; none is left out. */
  optionalFilters?: string | readonly FacetFilter[];
  /** Each must hold. */
  facetFilters?: string | readonly FacetFilter[];
  /** Names of attributes whose values are counted, or "*". */
  facets?: string | readonly string[];
  maxValuesPerFacet?: number;
  page?: number;
  hitsPerPage?: number;
  attributesToRetrieve?: readonly string[];
  analytics?: boolean;
};

export type SearchRequest = {indexName: string; params?: SearchParameters};

export type SearchHit = {objectID: string} & Record<string, unknown>;

export type SearchResult<Hit = SearchHit> = {
  index: string;
  query: string;
  params: string;
  hits: (Hit & {objectID: string})[];
  nbHits: number;
  page: number;
  nbPages: number;
  hitsPerPage: number;
  exhaustiveNbHits: boolean;
  processingTimeMS: number;
  facets?: Record<string, Record<string, number>>;
};

/** Answers all requests or fails as a whole. Fits the search context of the instant-search package. */
export interface SearchClient {
  search<Hit = SearchHit>(requests: readonly SearchRequest[]): Promise<{results: SearchResult<Hit>[]}>;
}
