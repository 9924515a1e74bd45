// @ts-check
import {countCommon, readHistory, readOffered, withPreviews, withTexts} from './catalogue.js';
import {hasForms, isRecord, isText, refused} from './checkBody.js';
import {matchWishes} from './matchWishes.js';

/** @import {Answer, Question} from './catalogue.js' */

const CAROUSEL_SIZE = 5;
const POPULAR_SIZE = 10;
const EXIT_SIZE = 8;

/** @param {Question} question */
async function offerOnHome(question) {
  const series = await readOffered(question);
  const complete = (/** @type {number} */ start, /** @type {number} */ count) =>
    Promise.all(series.slice(start, start + count).map(one => withTexts(question, one)));
  // Below the charts' top, so that the viewer meets something new.
  return {carousel: await complete(12, CAROUSEL_SIZE), popular: await complete(20, POPULAR_SIZE)};
}

/** @param {Question} question */
async function offerAfter(question) {
  const {read, body} = question;
  const finished = (await read('series')).find(({id}) => id === body.finishedSeriesId);
  // With what the viewer told after the series come only series that are new to them.
  const seen = new Set(body.postPlay ? (await readHistory(question)).map(({id}) => id) : []);
  const related = (await readOffered(question)).filter(
    ({id, tags}) => id !== finished?.id && countCommon(tags, finished?.tags) > 0 && !seen.has(id),
  );
  const picks = matchWishes(related, finished, body.postPlay).slice(0, EXIT_SIZE);
  return {series: await withPreviews(question, picks)};
}

const engines = {main_screen: offerOnHome, exit: offerAfter};
const forms = {finishedSeriesId: isText, postPlay: isRecord};

/**
 * Series for one viewer: on Home, or after one that they have finished.
 *
 * @param {Question} question
 * @returns {Promise<Answer>}
 */
export async function offerToViewer(question) {
  const {body, viewer} = question;
  const {engine} = body;
  if ((engine !== 'main_screen' && engine !== 'exit') || !hasForms(body, forms)) return refused;
  const attributionToken = `${engine}-${viewer.slice(0, 6)}`;
  const answer = {attributionToken, aiResult: 'ai', rewritesFiltered: 0, servingConfig: 'tags'};
  return {body: {...answer, ...(await engines[engine](question))}};
}
