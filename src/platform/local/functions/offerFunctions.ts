import {type Answer, type Question, type Read} from '#functions/offers/catalogue';

import {documentControls} from '../documents/localDocuments';
import {forUsers, serverNow, type FunctionHandler} from './functionServer';
import type * as offers from './offers';

type Offers = typeof offers;

type Stock = 'full' | 'watched' | 'empty';
let stock: Stock = 'full';

export const offerControls = {
  /** What is left to offer beside a series: anything fitting, only that series itself, or nothing. */
  stock(left: Stock) {
    stock = left;
  },
};

const read: Read = async (collection, equal = {}) =>
  [...(await documentControls.list(collection))].flatMap(([id, fields]) =>
    fields && Object.entries(equal).every(([name, value]) => fields[name] === value) ? [{...fields, id}] : [],
  );

const ask = (choose: (offers: Offers, question: Question) => Promise<Answer>) =>
  forUsers(async ({uid, body}) =>
    choose(await import('./offers'), {read, viewer: uid, now: serverNow(), body}),
  );

/** Asks for the last series in stock in place of what the app wants. */
function offerLast({offerBeside}: Offers, question: Question, seriesId: unknown) {
  const last = stock === 'watched' ? [{id: seriesId, position: 1}] : [];
  const {previewCreatives} = question.body;
  return offerBeside({...question, body: {recommendedSeriesInfo: last, previewCreatives}});
}

export const offerFunctions = {
  getExploreFeed: ask(({feedClips}, question) => feedClips(question)),
  getRecommendedSeriesV2: ask((offers, question) =>
    stock === 'full'
      ? offers.offerBeside(question)
      : offerLast(offers, question, question.body.currentSeriesId),
  ),
  getAiRecommendedSeries: ask(async (offers, question) => {
    const answer = await offers.offerToViewer(question);
    if (stock === 'full' || question.body.engine !== 'exit') return answer;
    const {body: series} = await offerLast(offers, question, question.body.finishedSeriesId);
    return {...answer, body: {...(answer.body as object), series}};
  }),
  logAiUserEvent: forUsers(() => ({})),
} satisfies Record<string, FunctionHandler>;
