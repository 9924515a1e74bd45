import {type Fields} from '../documents/DocumentDatabase';
import {type SearchHit} from './SearchClient';

const PREFIX = 'series_';

type Documents = {
  /** A collection's, by their ids. */
  list(collection: string): Promise<ReadonlyMap<string, Fields | null>>;
  /** In the order of their paths. */
  getAll(paths: readonly string[]): Promise<readonly (Fields | null | undefined)[]>;
};

/** The records of an index: one for each series, its texts in the index's language or else in English. */
export async function readSeriesIndex(indexName: string, documents: Documents): Promise<SearchHit[]> {
  if (!indexName.startsWith(PREFIX)) throw new Error(`The index "${indexName}" doesn't exist.`);
  const language = indexName.slice(PREFIX.length);
  const [all, tags] = await Promise.all([documents.list('series'), documents.list('tags')]);
  const series = [...all].filter(([, fields]) => fields);
  const readTexts = (wanted: string) =>
    documents.getAll(series.map(([id]) => `series/${id}/localization/${wanted}`));
  const [own, english] = await Promise.all([readTexts(language), language === 'en' ? [] : readTexts('en')]);
  const titleOf = (tagId: string) => {
    const titles = tags.get(tagId)?.title as Partial<Record<string, string>> | undefined;
    return titles?.[language] ?? titles?.en;
  };
  return series.map(([id, fields], index) => {
    const titles = ((fields?.tags as string[] | undefined) ?? []).map(titleOf).filter(Boolean);
    return {...fields, ...(own[index] ?? english[index]), id, objectID: id, tags: titles};
  });
}
