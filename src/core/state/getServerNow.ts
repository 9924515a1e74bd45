import {getServerClockNow} from '../clock/serverClock';
import {type RootState} from '../store/RootState';
import {selectorServerTimeFetchedAt, selectorServerTimeStamp} from './rewardsSelectors';

/** In milliseconds, whatever the device's clock says. */
export const getServerNow = (state: RootState) =>
  getServerClockNow(selectorServerTimeStamp(state), selectorServerTimeFetchedAt(state));
