// @ts-check
/**
 * What is asked of the functions in this folder, which also run inside the app: they may use nothing but each other.
 * `read` answers a collection's documents, or those whose fields equal the given ones.
 *
 * @typedef {Record<string, unknown>} Fields
 * @typedef {Fields & {id: string}} Entry
 * @typedef {(collection: string, equal?: Fields) => Promise<readonly Entry[]>} Read
 * @typedef {{read: Read, viewer: string, now: number, body: Fields}} Question
 * @typedef {{status?: number, body?: unknown}} Answer
 */

const SHOWN_TAGS = 2;

/** @param {unknown} value @returns {readonly unknown[]} */
export const listOf = value => (Array.isArray(value) ? value : []);

/** @param {unknown} one @param {unknown} other */
export const countCommon = (one, other) => listOf(one).filter(item => listOf(other).includes(item)).length;

/** @param {Question} question */
export const readHistory = ({read, viewer}) => read(`continueWatching/${viewer}/series`);

/**
 * What may be offered, the most liked first.
 *
 * @param {Question} question
 */
export async function readOffered({read, now}) {
  const isOffered = (/** @type {Entry} */ series) =>
    series.status === 'prod' &&
    series.seriesType !== 'Movie' &&
    !series.isRemoveContentApp &&
    !series.removeAiRecommendations &&
    Date.parse(String(series.releaseDate)) <= now;
  return (await read('series'))
    .filter(isOffered)
    .sort((one, other) => Number(other.likes ?? 0) - Number(one.likes ?? 0));
}

/** @param {Question} question @param {string} seriesId @param {number} position */
export async function findEpisode({read}, seriesId, position) {
  const [episode] = await read(`series/${seriesId}/episodes`, {status: 'prod', position});
  return episode;
}

/** @param {Question} question @param {Entry} series */
export async function withTexts({read}, series) {
  const texts = await read(`series/${series.id}/localization`);
  return {...series, localization: Object.fromEntries(texts.map(({id, ...fields}) => [id, fields]))};
}

/** @param {Question} question @param {string} seriesId */
async function findCreative({read}, seriesId) {
  const promo = (await read('explorePromoVideos')).find(({id}) => id === seriesId);
  const [first] = /** @type {Fields[]} */ (listOf(promo?.promoVideos))
    .filter(({status, vid}) => status === 'prod' && vid)
    .sort((one, other) => Number(one.position) - Number(other.position));
  return first && {...first, isPromo: true};
}

/**
 * With its texts, the tags shown with it and the clip that previews it: an advertisement where those are wanted, the
 * episode at the position, or the first one. Series without any clip are left out.
 *
 * @param {Question} question
 * @param {readonly Entry[]} series
 * @param {ReadonlyMap<string, number>} [positions]
 */
export async function withPreviews(question, series, positions = new Map()) {
  const tags = await question.read('tags');
  const complete = await Promise.all(
    series.map(async one => {
      const episodeToPlay =
        (question.body.previewCreatives === true && (await findCreative(question, one.id))) ||
        (await findEpisode(question, one.id, positions.get(one.id) ?? 1)) ||
        (await findEpisode(question, one.id, 1));
      const shownTags = listOf(one.tags).slice(0, SHOWN_TAGS);
      const tagsDetailed = shownTags.flatMap(tag => tags.find(({id}) => id === tag) ?? []);
      return {...(await withTexts(question, one)), tagsDetailed, episodeToPlay};
    }),
  );
  return complete.filter(({episodeToPlay}) => episodeToPlay);
}
