import {forAccounts} from './forAccounts.js';
import {feedClips} from './offers/feedClips.js';
import {offerBeside} from './offers/offerBeside.js';
import {offerToViewer} from './offers/offerToViewer.js';
import {readAsViewer} from './readAsViewer.js';

const ask = answer =>
  forAccounts(({token, account, body}) =>
    answer({read: readAsViewer(token), viewer: account.localId, now: Date.now(), body}),
  );

const EVENTS = ['view-home-page', 'view-item', 'media-play', 'media-complete'];

/** The server's log tells what became of the offers. Below a name: the host reads the entry's own fields. */
function hearOfOffers({body}) {
  if (!EVENTS.includes(body.eventType)) return {status: 400, body: {error: 'INVALID_REQUEST'}};
  console.log(JSON.stringify({offerEvent: body}));
  return {body: {}};
}

export const offerFunctions = {
  GET_EXPLORE_FEED_ENDPOINT: ask(feedClips),
  GET_RECOMMENDED_SERIES_ENDPOINT: ask(offerBeside),
  GET_AI_RECOMMENDED_SERIES_ENDPOINT: ask(offerToViewer),
  LOG_AI_USER_EVENT_ENDPOINT: forAccounts(hearOfOffers),
};
