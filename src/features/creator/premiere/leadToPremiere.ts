import {type PendingPlayerRedirect} from '#/core/records/PendingRedirect';
import {dispatch, getState} from '#/core/store/appStore';
import {markDeferredNavConsumed} from '#/navigation/links/deferredNavLedger';
import {selectorPendingPlayerRedirect} from '#/state/app/appSelectors';
import {clearPendingPlayerRedirect} from '#/state/app/appSlice';

import {checkLinkedSeries} from './checkLinkedSeries';
import {openTabBeforePremiere} from './openTabBeforePremiere';

/** Leads a link to the channel when its series isn't out yet. Tells whether it did, or whether another link came. */
export async function leadToPremiere(redirect: PendingPlayerRedirect) {
  const premiere = await checkLinkedSeries(redirect.videoId);
  if (selectorPendingPlayerRedirect(getState()) !== redirect) return true;
  if (premiere.state !== 'unreleased') return false;
  dispatch(clearPendingPlayerRedirect());
  markDeferredNavConsumed(redirect.videoId, redirect.deferred ? 'deferred' : 'live');
  openTabBeforePremiere(premiere.series, redirect.place);
  return true;
}
