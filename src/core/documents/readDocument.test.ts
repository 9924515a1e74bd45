import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {crashReports} from '#/platform/crashReporter/crashReporter';
import {documentControls} from '#/platform/local/documents/localDocuments';

import {FirestoreService} from './FirestoreService';

const byPosition = {fieldPath: 'position', directionStr: 'asc'} as const;

/** What is missing in the third column is missing in the record, too. */
test.each([
  [
    'series/a',
    {id: null, videoId: 5, name: null, tags: 'x'},
    {id: 'a', videoId: 'a', name: '', coverUrl: ''},
  ],
  ['series/a', {tags: ['x', null], likes: '12'}, {tags: ['x'], likes: 12}],
  [
    'series/a',
    {episodeParts: [null, {position: '2'}, {endTime: 3}]},
    {episodeParts: [{position: 2, startTime: 0}]},
  ],
  ['series/a', {isNews: null}, {isNews: null}],
  ['tags/a', {title: {en: 'A', de: null}}, {tagId: 'a', title: {en: 'A'}}],
  [
    'continueWatching/u/series/a',
    {updatedAt: '2027', currentEpisode: 3, finished: null},
    {updatedAt: '2027', currentEpisode: 3},
  ],
  ['users/a', {userId: null, email: null, preferences: 3}, {userId: 'a', email: null}],
])('%s with %j', async (path, fields, expected) => {
  await documentControls.set(path, fields);
  const end = path.lastIndexOf('/');
  const record = await FirestoreService.getDocumentById<object>(path.slice(0, end), path.slice(end + 1));
  expect(record).toMatchObject(expected);
  for (const name of Object.keys(fields)) if (!(name in expected)) expect(record).not.toHaveProperty(name);
});

test('an episode without a number is left out, the next one takes its place, and the log tells it once', async () => {
  for (const [id, position] of Object.entries({lost: null, one: 1, two: 2}))
    await documentControls.set(`series/s/episodes/${id}`, {position, status: 'prod', subs: null});
  const read = (limit: number) =>
    FirestoreService.getInnerDocuments<EpisodeRecord>('series', 's', 'episodes', byPosition, null, limit);
  expect((await read(2)).map(({chapterId}) => chapterId)).toEqual(['one', 'two']);
  expect((await read(1)).map(({chapterId}) => chapterId)).toEqual(['one']);
  const shelf = {collectionName: 'series', docId: 's', subcollectionName: 'episodes'};
  const page = await FirestoreService.getDocumentsWithPagination(shelf, 1, null, byPosition);
  expect(page).toMatchObject({data: [{id: 'one'}], lastVisible: {value: 1, id: 'one'}});
  expect(crashReports.lines()).toEqual(['document_left_out path=series/s/episodes/lost field=position']);
});
