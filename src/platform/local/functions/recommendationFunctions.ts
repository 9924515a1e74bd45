import {documentControls} from '../documents/localDocuments';
import {countCommon, listOf, recommendable, withLocalization, type Series} from './catalogue';
import {forUsers, type FunctionHandler} from './functionServer';
import {findLastOffers} from './offerStock';
import {withPreviews} from './withPreviews';

const DEFAULT_COUNT = 10;

type Candidate = {id: string; position: number | null};

/** Series with the actor or one of the tags that the viewer has neither finished nor begun for good. */
async function choose(uid: string, body: Record<string, unknown>): Promise<Series[]> {
  const {actorId, minLikesForRecommendations = 0, maxRecommendationsCount = DEFAULT_COUNT} = body;
  const history = await documentControls.list(`continueWatching/${uid}/series`);
  const removed = listOf(body.removeContentData);
  const isFitting = (series: Series) =>
    listOf(series.cast).includes(actorId) || countCommon(series.tags, body.tagIds) > 0;
  return (await recommendable(body.currentSeriesId))
    .filter(
      ({id, likes}) => !removed.includes(id) && Number(likes ?? 0) >= Number(minLikesForRecommendations),
    )
    .filter(series => isFitting(series) && !history.get(series.id)?.finished)
    .slice(0, Number(maxRecommendationsCount));
}

async function readCandidates(ids: string[], includesStage: boolean) {
  const series = await Promise.all(
    ids.map(async id => ({...(await documentControls.get(`series/${id}`)), id}) as Series),
  );
  return series.filter(
    ({status, isRemoveContentApp}) =>
      (status === 'prod' || (includesStage && status === 'stage')) && !isRemoveContentApp,
  );
}

/** Series to offer beside another one, each with the clip that previews it. */
const getRecommendedSeriesV2 = forUsers(async ({uid, body}) => {
  const candidates = listOf(body.recommendedSeriesInfo) as Candidate[];
  const ids = candidates.map(({id}) => id);
  const series =
    (await findLastOffers(body.currentSeriesId)) ??
    (body.enableRecommendationAutomatization
      ? await choose(uid, body)
      : await readCandidates(ids, body.includeStageSeries === true));
  const kind = series.filter(({seriesType}) => (seriesType === 'Movie') === (body.onlyMovies === true));
  // Where no episode is asked for, the trailer shows what a series is like.
  const positions = new Map(candidates.map(({id, position}) => [id, position ?? 0]));
  return {body: await withPreviews(await withLocalization(kind), body.previewCreatives === true, positions)};
});

export const recommendationFunctions = {
  getRecommendedSeriesV2,
} satisfies Record<string, FunctionHandler>;
