// @ts-check
import {countCommon, listOf, readHistory, readOffered, withPreviews} from './catalogue.js';
import {hasForms, isCount, isListOf, isRecord, isText, refused} from './checkBody.js';

/** @import {Answer, Fields, Question} from './catalogue.js' */

const DEFAULT_COUNT = 10;
/** Each costs a few reads. */
const MOST_OFFERED = 100;

/** @param {unknown} value */
const isCandidate = value =>
  isRecord(value) && hasForms(/** @type {Fields} */ (value), {id: isText, position: isCount});

const forms = {
  currentSeriesId: isText,
  recommendedSeriesInfo: isListOf(isCandidate),
  actorId: isText,
  tagIds: isListOf(isText),
  removeContentData: isListOf(isText),
  minLikesForRecommendations: isCount,
  maxRecommendationsCount: isCount,
};

/**
 * Series with the actor or one of the tags that the viewer hasn't finished.
 *
 * @param {Question} question
 */
async function choose(question) {
  const {currentSeriesId, actorId, tagIds, minLikesForRecommendations, maxRecommendationsCount} =
    question.body;
  const finished = (await readHistory(question)).filter(entry => entry.finished).map(({id}) => id);
  const excluded = new Set([currentSeriesId, ...listOf(question.body.removeContentData), ...finished]);
  return (await readOffered(question))
    .filter(
      ({id, likes}) => !excluded.has(id) && Number(likes ?? 0) >= Number(minLikesForRecommendations ?? 0),
    )
    .filter(({cast, tags}) => listOf(cast).includes(actorId) || countCommon(tags, tagIds) > 0)
    .slice(0, Math.min(MOST_OFFERED, Number(maxRecommendationsCount ?? DEFAULT_COUNT)));
}

/**
 * @param {Question} question
 * @param {readonly string[]} ids
 */
async function findCandidates({read, body}, ids) {
  const shown = body.includeStageSeries === true ? ['prod', 'stage'] : ['prod'];
  const series = new Map((await read('series')).map(one => [one.id, one]));
  return ids
    .flatMap(id => series.get(id) ?? [])
    .filter(({status, isRemoveContentApp}) => shown.includes(String(status)) && !isRemoveContentApp);
}

/**
 * Series to offer beside another one, each with the clip that previews it: those that are named, or chosen ones.
 *
 * @param {Question} question
 * @returns {Promise<Answer>}
 */
export async function offerBeside(question) {
  const {body} = question;
  const candidates = /** @type {{id: string, position?: number | null}[]} */ (
    body.recommendedSeriesInfo ?? []
  );
  if (!hasForms(body, forms) || candidates.length > MOST_OFFERED) return refused;
  const series = body.enableRecommendationAutomatization
    ? await choose(question)
    : await findCandidates(
        question,
        candidates.map(({id}) => id),
      );
  const kind = series.filter(({seriesType}) => (seriesType === 'Movie') === (body.onlyMovies === true));
  // Where no episode is asked for, the trailer shows what a series is like.
  const positions = new Map(candidates.map(({id, position}) => [id, Number(position ?? 0)]));
  return {body: await withPreviews(question, kind, positions)};
}
