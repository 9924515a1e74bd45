import {documentControls} from '../documents/localDocuments';
import {countCommon, recommendable, withLocalization} from './catalogue';
import {forUsers, type FunctionHandler} from './functionServer';
import {matchWishes} from './matchWishes';
import {findLastOffers} from './offerStock';
import {withPreviews} from './withPreviews';

const CAROUSEL_SIZE = 5;
const POPULAR_SIZE = 10;
const EXIT_SIZE = 8;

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
  const related = series.filter(({id, tags}) => countCommon(tags, finished?.tags) > 0 && !seen.has(id));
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

export const aiFunctions = {
  getAiRecommendedSeries,
  logAiUserEvent: forUsers(() => ({})),
} satisfies Record<string, FunctionHandler>;
