/*
 * Fills one search index per language from exported documents, given as pairs of path and fields.
 * Series are picked by path, then joined with their texts and tag titles through a map over the
 * same pairs. Settings and records go up language by language, and the number of series is
 * returned.
 */
import {createRequire} from 'node:module';

import {algoliasearch} from 'algoliasearch';

/** As `readSeriesIndex` makes them for the built-in search: one index a language, English where texts are missing. */
export async function fillSearchIndexes(documents, appId, key) {
  // Where the documents come from, the app's files can be read.
  const {ELanguage} = createRequire(import.meta.url)('../../src/core/constants/enumerations/ELanguage.ts');
  const client = algoliasearch(appId, key);
  const fieldsOf = new Map(documents);
  // Matches only direct children: `series/a` stays, `series/a/episodes/b` doesn't.
  const series = documents.filter(([path]) => /^series\/[^/]+$/.test(path));
  for (const language of Object.values(ELanguage)) {
    const titleOf = tag => {
      const title = fieldsOf.get(`tags/${tag}`)?.title;
      return title?.[language] ?? title?.en ?? [];
    };
    const objects = series.map(([path, fields]) => {
      const texts =
        fieldsOf.get(`${path}/localization/${language}`) ?? fieldsOf.get(`${path}/localization/en`);
      const id = path.slice('series/'.length);
      // Later spreads win, so localized texts replace a series' own fields. A tag without any
      // title adds nothing.
      return {...fields, ...texts, id, objectID: id, tags: (fields.tags ?? []).flatMap(titleOf)};
    });
    const indexName = `series_${language}`;
    await client.setSettings({indexName, indexSettings});
    await client.saveObjects({indexName, objects});
  }
  return series.length;
}

const indexSettings = {
  searchableAttributes: ['name', 'tags', 'description'],
  attributesForFaceting: [
    'searchable(tags)',
    'byteVideoLangs',
    'id',
    'isRemoveContentApp',
    'seriesType',
    'status',
  ],
  customRanking: ['desc(likes)'],
};
