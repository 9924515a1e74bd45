import {AnalyticsModule} from '#/analytics/AnalyticsModule';

/** The place of all events of the download screens and the offline player. */
export const OFFLINE_ANALYTICS_PLACE = 'My Download';

export const logRemovalConfirmed = () =>
  AnalyticsModule.getInstance().logEvent('question_answered', {
    place: OFFLINE_ANALYTICS_PLACE,
    id: 'remove_consent',
    option: 'delete',
    type: OFFLINE_ANALYTICS_PLACE,
  });
