/*
 * Builds search records from the local documents: series and tags are loaded together, then each
 * series is joined with its localization and the titles of its tags.
 */
import {type Fields} from '#/platform/documents/DocumentDatabase';
import {type SearchHit} from '#/platform/search/SearchClient';

import {documentControls} from '../documents/localDocuments';

const PREFIX = 'series_';

/** The records of an index: one for each series, its texts in the index's language or else in English. */
export async function readSeriesIndex(indexName: string): Promise<SearchHit[]> {
  if (!indexName.startsWith(PREFIX)) throw new Error(`The index "${indexName}" doesn't exist.`);
  // 'series_de' gives 'de'.
  const language = indexName.slice(PREFIX.length);
  const [series, tags] = await Promise.all([documentControls.list('series'), documentControls.list('tags')]);
  const titleOf = (tagId: string) => {
    const titles = tags.get(tagId)?.title as Partial<Record<string, string>> | undefined;
    return titles?.[language] ?? titles?.en;
  };
  return Promise.all(
    [...series].flatMap(([id, fields]) => (fields ? [toRecord(id, fields, language, titleOf)] : [])),
  );
}

async function toRecord(
  id: string,
  fields: Fields,
  language: string,
  titleOf: (tagId: string) => string | undefined,
): Promise<SearchHit> {
  const localization = await documentControls.list(`series/${id}/localization`);
  const tags = ((fields.tags as string[] | undefined) ?? []).map(titleOf).filter(Boolean);
  // Later parts win: localized texts replace fields of the same name, and `id` and `tags` replace
  // both. English stands in for a missing localization as a whole, not for single texts missing
  // from it.
  return {...fields, ...(localization.get(language) ?? localization.get('en')), id, objectID: id, tags};
}
