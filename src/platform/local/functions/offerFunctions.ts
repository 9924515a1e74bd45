import {type Answer, type Question, type Read} from '#functions/offers/catalogue';
import {feedClips} from '#functions/offers/feedClips';
import {offerBeside} from '#functions/offers/offerBeside';
import {offerToViewer} from '#functions/offers/offerToViewer';

import {documentControls} from '../documents/localDocuments';
import {forUsers, serverNow, type FunctionHandler} from './functionServer';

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

const ask = (answer: (question: Question) => Promise<Answer>) =>
  forUsers(({uid, body}) => answer({read, viewer: uid, now: serverNow(), body}));

/** Asks for the last series in stock in place of what the app wants. */
function offerLast(question: Question, seriesId: unknown) {
  const last = stock === 'watched' ? [{id: seriesId, position: 1}] : [];
  const {previewCreatives} = question.body;
  return offerBeside({...question, body: {recommendedSeriesInfo: last, previewCreatives}});
}

export const offerFunctions = {
  getExploreFeed: ask(feedClips),
  getRecommendedSeriesV2: ask(question =>
    stock === 'full' ? offerBeside(question) : offerLast(question, question.body.currentSeriesId),
  ),
  getAiRecommendedSeries: ask(async question => {
    const answer = await offerToViewer(question);
    if (stock === 'full' || question.body.engine !== 'exit') return answer;
    const {body: series} = await offerLast(question, question.body.finishedSeriesId);
    return {...answer, body: {...(answer.body as object), series}};
  }),
  logAiUserEvent: forUsers(() => ({})),
} satisfies Record<string, FunctionHandler>;
