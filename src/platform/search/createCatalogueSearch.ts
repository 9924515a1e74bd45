import {clock} from '../clock/clock';
import {countTypos} from './countTypos';
import {
  type FacetFilter,
  type SearchClient,
  type SearchHit,
  type SearchParameters,
  type SearchRequest,
  type SearchResult,
} from './SearchClient';
import {parseFacetFilter, parseFilter, type RecordTest} from './searchFilter';

const DEFAULT_HITS_PER_PAGE = 20;
const DEFAULT_VALUES_PER_FACET = 100;

/** The best first: a word found in the name counts more than one in the description. */
const searchedAttributes = ['name', 'tags', 'description'];

type ReadIndex = (name: string) => Promise<readonly SearchHit[]>;

/** Does the hosted search service's work in the app itself. */
export const createCatalogueSearch = (readIndex: ReadIndex): SearchClient => ({
  async search<Hit>(requests: readonly SearchRequest[]) {
    const results = await Promise.all(requests.map(request => answer(request, readIndex)));
    return {results: results as SearchResult<Hit>[]};
  },
});

async function answer({indexName, params = {}}: SearchRequest, readIndex: ReadIndex): Promise<SearchResult> {
  const start = clock.monotonicNow();
  const {query = '', page = 0, hitsPerPage = DEFAULT_HITS_PER_PAGE} = params;
  const found = rank(await readIndex(indexName), params);
  return {
    index: indexName,
    query,
    params: '',
    hits: found
      .slice(page * hitsPerPage, (page + 1) * hitsPerPage)
      .map(record => pick(record, params.attributesToRetrieve)),
    nbHits: found.length,
    page,
    nbPages: hitsPerPage ? Math.ceil(found.length / hitsPerPage) : 0,
    hitsPerPage,
    exhaustiveNbHits: true,
    processingTimeMS: Math.ceil(clock.monotonicNow() - start),
    facets: countFacets(found, params),
  };
}

function rank(records: readonly SearchHit[], params: SearchParameters) {
  const passes = params.filters ? parseFilter(params.filters) : () => true;
  const refinements = toTests(params.facetFilters);
  const preferences = toTests(params.optionalFilters);
  const words = toWords(params.query ?? '');
  return records
    .filter(record => passes(record) && refinements.every(test => test(record)))
    .map(record => ({
      record,
      preferred: preferences.filter(test => test(record)).length,
      distance: distanceOf(record, words),
      likes: typeof record.likes === 'number' ? record.likes : 0,
    }))
    .filter(({distance}) => distance < Infinity)
    .sort((a, b) => b.preferred - a.preferred || a.distance - b.distance || b.likes - a.likes)
    .map(({record}) => record);
}

const toTests = (filters: string | readonly FacetFilter[] = []): RecordTest[] => [filters].flat().map(toTest);

function toTest(filter: FacetFilter): RecordTest {
  if (typeof filter === 'string') return parseFacetFilter(filter);
  const tests = filter.map(toTest);
  return record => tests.some(test => test(record));
}

/** Case and accents don't matter. */
const toWords = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase()
    .split(/[^\p{L}\p{N}]+/u)
    .filter(Boolean);

/**
 * How far from the best attribute the query's words begin; Infinity when one is missing. A typo counts more than any
 * attribute.
 */
function distanceOf(record: SearchHit, words: readonly string[]) {
  if (!words.length) return 0;
  const texts = searchedAttributes.map(attribute => toWords([record[attribute]].flat().join(' ')));
  const distances = words.map(word =>
    texts.map((text, place) => {
      const typos = Math.min(...text.map(candidate => countTypos(word, candidate)));
      return place + typos * searchedAttributes.length;
    }),
  );
  return distances.reduce((sum, distance) => sum + Math.min(...distance), 0);
}

function pick(record: SearchHit, attributes: readonly string[] = ['*']): SearchHit {
  if (attributes.includes('*')) return record;
  const picked = Object.entries(record).filter(([name]) => attributes.includes(name));
  return {...Object.fromEntries(picked), objectID: record.objectID};
}

function countFacets(records: readonly SearchHit[], params: SearchParameters) {
  const {facets = [], maxValuesPerFacet = DEFAULT_VALUES_PER_FACET} = params;
  return Object.fromEntries(
    [facets].flat().map(attribute => {
      const counts = new Map<string, number>();
      for (const value of records.flatMap(record => record[attribute] ?? [])) {
        counts.set(String(value), (counts.get(String(value)) ?? 0) + 1);
      }
      const sorted = [...counts].sort((a, b) => b[1] - a[1]);
      return [attribute, Object.fromEntries(sorted.slice(0, maxValuesPerFacet))];
    }),
  );
}
