import {dispatch, getState, subscribe} from '#/core/store/appStore';
import {clock} from '#/platform/clock/clock';
import {selectorSeriesById} from '#/state/catalogue/seriesSelectors';

import {getKelvoranChannelSeries} from '../series/getKelvoranChannelSeries';
import {judgePremiere} from './judgePremiere';

const LONGEST_WAIT_MS = 5_000;

/** Whether a link may open its series already. Waits for the channel's list where that decides it. */
export async function checkLinkedSeries(videoId: string, {canWait = true} = {}) {
  const judge = (mayWait: boolean) => {
    const state = getState();
    return judgePremiere(state, selectorSeriesById(state, videoId) ?? {videoId}, mayWait);
  };
  await new Promise<void>(resolve => {
    const cancelTimer = clock.after(LONGEST_WAIT_MS, end);
    const stopWatching = subscribe(look);
    function end() {
      stopWatching();
      cancelTimer();
      resolve();
    }
    function look() {
      if (judge(canWait).state === 'wait') void dispatch(getKelvoranChannelSeries());
      else end();
    }
    look();
  });
  return judge(false);
}
