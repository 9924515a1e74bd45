import {getServerClockNow} from '#/core/clock/serverClock';
import {getToday} from '#/core/constants/time';
import {type RootState} from '#/core/store/RootState';
import {selectorServerTimeFetchedAt, selectorServerTimeStamp} from '#/state/rewards/rewardsSelectors';

/** In milliseconds, whatever the device's clock says. */
export const getServerNow = (state: RootState) =>
  getServerClockNow(selectorServerTimeStamp(state), selectorServerTimeFetchedAt(state));

/** The day by UTC, whatever the device's clock says. */
export const getServerDay = (state: RootState) => getToday(getServerNow(state));
