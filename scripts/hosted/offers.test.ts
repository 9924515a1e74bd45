import {type Entry, type Fields} from './functions/offers/catalogue';
import {feedClips} from './functions/offers/feedClips';

const now = Date.parse('2027-01-01');
const names = [...'abcdefghijklmn'];

/** The most liked first; "m" has just come out. */
const series = names.map(id => ({
  id,
  status: 'prod',
  likes: 100 - names.indexOf(id),
  releaseDate: id === 'm' ? '2026-12-30' : '2026-01-01',
  tags: [id === 'k' ? 'mafia' : 'romance'],
}));

async function readPage(body: Fields, watched: readonly string[] = []) {
  async function read(collection: string): Promise<Entry[]> {
    if (collection === 'series') return series;
    if (collection.startsWith('continueWatching/')) return watched.map(id => ({id}));
    const [, id] = collection.split('/');
    // "c" has nothing to play.
    return collection.endsWith('/episodes') && id !== 'c' ? [{id: `${id}1`}] : [];
  }
  const answer = await feedClips({read, viewer: 'rosa', now, body});
  return (answer.body as {seriesIds: string[]}).seriesIds.join('');
}

test('a feed brings what fits and is new, and starts over when everything was shown', async () => {
  expect(await readPage({})).toBe('abdefghijk');
  expect(await readPage({newReleasesPerPage: 1}, ['k'])).toBe('kmabdefghi');
  expect(await readPage({seenVideoIds: ['a1', 'b1']})).toBe('defghijklm');
  const shown = {frozenSeriesIds: [...'abdefghijk'], lastPageSeriesIds: [...'efghijk']};
  expect(await readPage(shown)).toBe('lmnabd');
});
