import {useTranslation} from 'react-i18next';

import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {useAppSelector} from '#/core/store/hooks';
import {hapticFeedbackLight} from '#/platform/haptics/hapticFeedback';
import {selectorNotificationPermission} from '#/state/app/appSelectors';
import {selectorIsSeriesInRemindMe} from '#/state/profile/profileSelectors';
import {toast} from '#/ui/toasts/toast';

import {logKelvoranReminder, type RemindedSeries} from './reminderEvents';
import {setReminder} from './reminders';
import {usePendingPermission} from './usePendingPermission';

/** Lets the viewer be reminded of a series, and asks for notifications first where they aren't allowed yet. */
export function useSeriesReminder({series, place}: {series?: RemindedSeries; place: string}) {
  const {t} = useTranslation();
  const isAllowed = useAppSelector(selectorNotificationPermission) === 'granted';
  const isListed = useAppSelector(state => selectorIsSeriesInRemindMe(state, series?.videoId ?? ''));
  const isReminded = isListed && isAllowed;

  function apply(wish: RemindedSeries, isWanted: boolean) {
    setReminder(wish.videoId, isWanted);
    hapticFeedbackLight();
    toast.show({
      type: 'success',
      text1: t(isWanted ? 'reminderSetTitle' : 'reminderRemovedToastTitle'),
      text2: isWanted ? t('reminderSetToastSubtitle') : undefined,
      position: 'top',
      topOffset: 60,
      autoHide: true,
      visibilityTime: 2 * ONE_SECOND_IN_MS,
    });
    logKelvoranReminder(wish, isWanted, place);
  }
  const askForPermission = usePendingPermission((wish: RemindedSeries) => apply(wish, true));

  function toggleReminder() {
    if (!series?.videoId) return;
    if (isAllowed) apply(series, !isReminded);
    else askForPermission(series, place);
  }
  return {isReminded, toggleReminder};
}
