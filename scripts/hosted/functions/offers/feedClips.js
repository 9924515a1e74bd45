// @ts-check
import {findEpisode, listOf, readHistory, readOffered, withTexts} from './catalogue.js';
import {hasForms, isCount, isListOf, isText, refused} from './checkBody.js';

/** @import {Answer, Entry, Question} from './catalogue.js' */

const PAGE_SIZE = 10;
const NEW_FOR_MS = 30 * 24 * 60 * 60 * 1000;

const forms = {
  frozenSeriesIds: isListOf(isText),
  lastPageSeriesIds: isListOf(isText),
  seenVideoIds: isListOf(isText),
  newReleasesPerPage: isCount,
};

/**
 * How often each tag occurs among what the viewer has watched.
 *
 * @param {Question} question
 */
async function readTaste(question) {
  const watched = new Set((await readHistory(question)).map(({id}) => id));
  /** @type {Map<unknown, number>} */
  const taste = new Map();
  for (const {id, tags} of await question.read('series'))
    if (watched.has(id)) for (const tag of listOf(tags)) taste.set(tag, (taste.get(tag) ?? 0) + 1);
  return taste;
}

/**
 * The first of them that have a clip. One that the viewer has seen comes only for want of others.
 *
 * @param {Question} question
 * @param {readonly Entry[]} series
 * @param {number} count
 */
async function pickClips(question, series, count) {
  const seen = new Set(listOf(question.body.seenVideoIds));
  /** @type {Entry[]} */
  const fresh = [];
  /** @type {Entry[]} */
  const known = [];
  // Whoever has seen many needn't wait for one request after another.
  for (let start = 0, size = count; fresh.length < count && start < series.length; start += size, size *= 2) {
    const next = series.slice(start, start + size);
    const episodes = await Promise.all(next.map(({id}) => findEpisode(question, id, 1)));
    next.forEach((one, index) => {
      const firstEpisode = episodes[index];
      if (!firstEpisode) return;
      (seen.has(firstEpisode.chapterId ?? firstEpisode.id) ? known : fresh).push({...one, firstEpisode});
    });
  }
  return [...fresh, ...known].slice(0, count);
}

/**
 * A page of what the viewer has not had lately, the most fitting first and new releases among them. When everything was
 * shown the feed starts over.
 *
 * @param {Question} question
 * @returns {Promise<Answer>}
 */
export async function feedClips(question) {
  const {body, now} = question;
  if (!hasForms(body, forms)) return refused;
  const frozen = new Set(listOf(body.frozenSeriesIds));
  const lastPage = new Set(listOf(body.lastPageSeriesIds));
  const taste = await readTaste(question);
  const fit = (/** @type {Entry} */ {tags}) =>
    listOf(tags).reduce((/** @type {number} */ sum, tag) => sum + (taste.get(tag) ?? 0), 0);
  const isNew = (/** @type {Entry} */ {releaseDate}) => Date.parse(String(releaseDate)) > now - NEW_FOR_MS;

  // The feed has no age notice.
  const all = (await readOffered(question)).filter(({ageRestricted}) => !ageRestricted);
  const byFit = all
    .map(series => ({series, order: fit(series)}))
    .sort((one, other) => other.order - one.order)
    .map(({series}) => series);
  const fresh = byFit.filter(({id}) => !frozen.has(id));
  const repeated = byFit.filter(({id}) => frozen.has(id) && !lastPage.has(id));
  const candidates = fresh.length >= PAGE_SIZE ? fresh : [...fresh, ...repeated];

  const newCount = Math.min(PAGE_SIZE, Math.floor(Number(body.newReleasesPerPage ?? 0)));
  const newOnes = await pickClips(question, candidates.filter(isNew), newCount);
  const newIds = newOnes.map(({id}) => id);
  const others = candidates.filter(({id}) => !newIds.includes(id));
  const page = await pickClips(question, others, PAGE_SIZE - newOnes.length);
  // The second place, and every third one after it.
  newOnes.forEach((series, index) => page.splice(1 + 3 * index, 0, series));

  const items = await Promise.all(
    page.map(async series => ({type: 'explore', series: await withTexts(question, series)})),
  );
  return {body: {items, seriesIds: page.map(({id}) => id), hasMore: all.length > PAGE_SIZE}};
}
