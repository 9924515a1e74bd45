import {AnalyticsModule} from '#/analytics/AnalyticsModule';

export const PLACE = 'My Account';

/** A row of the account was pressed. */
export const logListItem = (item: string, place: string = PLACE) =>
  AnalyticsModule.getInstance().logEvent('settings_list_item_pressed', {place, item});
