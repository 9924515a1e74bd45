import type {Fields} from '../../documents/DocumentDatabase';
import {documentControls} from '../documents/localDocuments';
import {forUsers, serverNow, type FunctionHandler} from './functionServer';
import {matchWishes} from './matchWishes';
import {findLastOffers} from './offerStock';
import {withPreviews} from './withPreviews';

const CAROUSEL_SIZE = 5;
const POPULAR_SIZE = 10;
const EXIT_SIZE = 8;

export async function recommendable(withoutId?: unknown) {
  const series = [...(await documentControls.list('series'))].flatMap(([id, fields]) =>
    fields ? [{id, ...fields} as Fields & {id: string}] : [],
  );
  return series
    .filter(({id, status, seriesType, isRemoveContentApp, removeAiRecommendations, releaseDate}) => {
      const isOut =
        typeof releaseDate === 'string' && releaseDate !== '' && Date.parse(releaseDate) <= serverNow();
      const isSeries = status === 'prod' && seriesType !== 'Movie';
      return isSeries && isOut && !isRemoveContentApp && !removeAiRecommendations && id !== withoutId;
    })
    .sort((one, other) => Number(other.likes ?? 0) - Number(one.likes ?? 0));
}

export const withLocalization = (series: (Fields & {id: string})[]) =>
  Promise.all(
    series.map(async fields => ({
      ...fields,
      localization: Object.fromEntries(await documentControls.list(`series/${fields.id}/localization`)),
    })),
  );

const hasCommonTag = (one: Fields, other: Fields | null) =>
  Array.isArray(one.tags) &&
  Array.isArray(other?.tags) &&
  one.tags.some(tag => (other.tags as unknown[]).includes(tag));

const getAiRecommendedSeries = forUsers(async ({body, uid}) => {
  const {engine, finishedSeriesId} = body;
  const attributionToken = `local-${String(engine)}-${uid.slice(0, 6)}`;
  const answer = {attributionToken, aiResult: 'ai', rewritesFiltered: 0, servingConfig: 'local'};
  const series = await recommendable(finishedSeriesId);
  if (engine === 'main_screen') {
    // Below the charts' top, so that the viewer meets something new.
    const carousel = await withLocalization(series.slice(12, 12 + CAROUSEL_SIZE));
    const popular = await withLocalization(series.slice(20, 20 + POPULAR_SIZE));
    return {body: {...answer, carousel, popular}};
  }
  const finished = await documentControls.get(`series/${String(finishedSeriesId)}`);
  // With what the viewer told after the series come only series that are new to them.
  const seen = body.postPlay ? await documentControls.list(`continueWatching/${uid}/series`) : new Map();
  const related = series.filter(candidate => hasCommonTag(candidate, finished) && !seen.has(candidate.id));
  const picks =
    (await findLastOffers(finishedSeriesId)) ??
    matchWishes(related, finished, body.postPlay).slice(0, EXIT_SIZE);
  return {
    body: {
      ...answer,
      series: await withPreviews(await withLocalization(picks), body.previewCreatives === true),
    },
  };
});

export const catalogueFunctions = {
  getAiRecommendedSeries,
  logAiUserEvent: forUsers(() => ({})),
} satisfies Record<string, FunctionHandler>;
