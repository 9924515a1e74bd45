import {clock} from '#/platform/clock/clock';
import {network} from '#/platform/network/network';

import {ONE_SECOND_IN_MS} from '../constants/time';
import {isOnline} from './isOnline';

const RECENTLY_MS = 2 * ONE_SECOND_IN_MS;

let isAway = false;
let returnedAt = -Infinity;

network.subscribe(state => {
  if (isAway && isOnline(state)) returnedAt = clock.monotonicNow();
  isAway = !isOnline(state);
});

/** What fails now has failed for want of a network, although there is one again. */
export const wasJustOffline = () => isAway || clock.monotonicNow() - returnedAt < RECENTLY_MS;
