import {selectorServerTimeStamp} from '#/core/state/rewardsSelectors';
import {type RootState} from '#/core/store/RootState';
import {clock} from '#/platform/clock/clock';

/** The "now" of dated lists: the last server time as it came, so that lists read together agree. */
export const getListTime = (state: RootState) => selectorServerTimeStamp(state) ?? clock.now();
