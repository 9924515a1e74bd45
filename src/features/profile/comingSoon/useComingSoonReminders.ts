/*
 * Keeps reminders for upcoming series in step with the notification permission. The returned
 * toggle sets or removes one reminder, going through the permission request first when a new one
 * isn't allowed yet. Apart from that, an effect removes the reminders of the whole list once the
 * permission is known and isn't granted.
 */
import {useEffect, useEffectEvent} from 'react';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {getState} from '#/core/store/appStore';
import {useAppSelector} from '#/core/store/hooks';
import {isKelvoranChannelSeries} from '#/features/catalogue/series/isKelvoranChannelSeries';
import {hapticFeedbackLight} from '#/platform/haptics/hapticFeedback';
import {selectorNotificationPermission} from '#/state/app/appSelectors';
import {selectorIsSeriesInRemindMe} from '#/state/profile/profileSelectors';

import {logKelvoranReminder, type RemindedSeries} from '../reminders/reminderEvents';
import {setReminder} from '../reminders/reminders';
import {usePendingPermission} from '../reminders/usePendingPermission';

const PLACE = 'Me Tab';

function remind(series: RemindedSeries, isWanted: boolean) {
  setReminder(series.videoId, isWanted);
  if (isKelvoranChannelSeries(series.videoId)) logKelvoranReminder(series, isWanted, PLACE);
}

/** Gives what a press on a series' bell does. */
export function useComingSoonReminders(series: readonly RemindedSeries[]) {
  const permission = useAppSelector(selectorNotificationPermission);
  const askForPermission = usePendingPermission((wish: RemindedSeries) => remind(wish, true));

  // As an effect event it sees the latest series. It calls setReminder directly, so no channel
  // event is logged for these removals.
  const dropAll = useEffectEvent(() => {
    for (const {videoId} of series) setReminder(videoId, false);
  });
  // Nobody would be reminded any more. Before the first check nothing is known.
  const isForbidden = Boolean(permission) && permission !== 'granted';
  useEffect(() => {
    if (isForbidden) dropAll();
  }, [isForbidden, series]);

  return function toggle(item: RemindedSeries) {
    // Read from the store at the moment of the press, not from the last render.
    const isSet = selectorIsSeriesInRemindMe(getState(), item.videoId);
    // Removing needs no permission; only a new reminder has to ask. A permission that isn't known
    // yet asks too.
    if (permission !== 'granted' && !isSet) {
      askForPermission(item, 'profile_screen');
      return;
    }
    hapticFeedbackLight();
    AnalyticsModule.getInstance().logEvent('question_answered', {
      place: PLACE,
      id: 'Coming Soon Reminder',
      option: 'Remind Me / Reminder Set',
      type: 'option',
      text: item.originalName || item.name,
      value: isSet ? 'Remind Me' : 'Reminder Set',
    });
    remind(item, !isSet);
  };
}
