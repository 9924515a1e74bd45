import type {Fields} from '../../documents/DocumentDatabase';
import {documentControls} from '../documents/localDocuments';
import {listOf, readEpisodes, recommendable, withLocalization, type Series} from './catalogue';
import {forUsers, serverNow, type FunctionHandler} from './functionServer';

const PAGE_SIZE = 10;
const NEW_FOR_MS = 30 * 24 * 60 * 60 * 1000;

async function readFirstEpisode(seriesId: string) {
  const episodes = (await readEpisodes(seriesId)).filter(({position}) => Number(position) > 0);
  return episodes.sort((one, other) => Number(one.position) - Number(other.position))[0];
}

/** How often each tag occurs among what the viewer has watched. */
async function readTaste(uid: string) {
  const taste = new Map<unknown, number>();
  for (const [id] of await documentControls.list(`continueWatching/${uid}/series`))
    for (const tag of listOf((await documentControls.get(`series/${id}`))?.tags))
      taste.set(tag, (taste.get(tag) ?? 0) + 1);
  return taste;
}

const isNew = ({releaseDate}: Fields) => Date.parse(String(releaseDate)) > serverNow() - NEW_FOR_MS;

/**
 * Answers a page of what the viewer has not had lately, the most fitting first and new releases among them. When
 * everything was shown the feed starts over.
 */
const getExploreFeed = forUsers(async ({uid, body}) => {
  const frozen = new Set(listOf(body.frozenSeriesIds));
  const seen = new Set(listOf(body.seenVideoIds));
  const lastPage = new Set(listOf(body.lastPageSeriesIds));
  const taste = await readTaste(uid);
  const fit = ({tags}: Fields) => listOf(tags).reduce<number>((sum, tag) => sum + (taste.get(tag) ?? 0), 0);
  // The feed has no age notice.
  const all = (await recommendable()).filter(({ageRestricted}) => !ageRestricted);
  const isSeen = ({id}: Series) => seen.has(`${id}_e1`);
  const byFit = all
    .map(series => ({series, order: fit(series) - (isSeen(series) ? 1_000 : 0)}))
    .sort((one, other) => other.order - one.order)
    .map(({series}) => series);

  const fresh = byFit.filter(({id}) => !frozen.has(id));
  const repeated = byFit.filter(({id}) => frozen.has(id) && !lastPage.has(id));
  const candidates = fresh.length >= PAGE_SIZE ? fresh : [...fresh, ...repeated];
  const newOnes = candidates.filter(isNew).slice(0, Number(body.newReleasesPerPage ?? 0));
  const others = candidates.filter(series => !newOnes.includes(series)).slice(0, PAGE_SIZE - newOnes.length);
  // The second place, and every third one after it.
  newOnes.forEach((series, index) => others.splice(1 + 3 * index, 0, series));

  const items = await Promise.all(
    (await withLocalization(others)).map(async series => ({
      type: 'explore',
      series: {...series, firstEpisode: await readFirstEpisode(series.id)},
    })),
  );
  return {body: {items, seriesIds: others.map(({id}) => id), hasMore: all.length > PAGE_SIZE}};
});

export const exploreFunctions = {getExploreFeed} satisfies Record<string, FunctionHandler>;
