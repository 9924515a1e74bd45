import {dispatch, getState} from '#/core/store/appStore';
import {selectorIsSeriesInRemindMe} from '#/state/profile/profileSelectors';
import {toggleRemindMeSeries} from '#/state/profile/profileSlice';

/** Whatever was drawn last: the list may have changed since. */
export function setReminder(seriesId: string, isWanted: boolean) {
  if (selectorIsSeriesInRemindMe(getState(), seriesId) !== isWanted) dispatch(toggleRemindMeSeries(seriesId));
}
