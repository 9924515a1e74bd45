import {type RootState} from '#/core/store/RootState';
import {clock} from '#/platform/clock/clock';
import {selectorServerTimeStamp} from '#/state/rewards/rewardsSelectors';

/** The "now" of dated lists: the last server time as it came, so that lists read together agree. */
export const getListTime = (state: RootState) => selectorServerTimeStamp(state) ?? clock.now();
