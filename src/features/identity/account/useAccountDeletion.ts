import {useRef, useState} from 'react';
import {useTranslation} from 'react-i18next';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {untilState} from '#/core/store/untilState';
import {selectorIsSplashScreenHidden} from '#/state/app/appSelectors';
import {selectorUser, selectorUserWasInWeb} from '#/state/profile/userSelectors';

import {showToast} from '../showToast';
import {removeUser} from './removeUser';

const QUESTION = {place: 'Profile', id: 'Delete account', type: 'Delete account'};

/** The app starts anew with the fresh account: before that nobody would see the message. */
async function showToastAfterRestart(text: string) {
  await untilState(state => !selectorIsSplashScreenHidden(state), ONE_SECOND_IN_MS);
  await untilState(selectorIsSplashScreenHidden, 15 * ONE_SECOND_IN_MS);
  showToast('success', text);
}

/** The deletion behind its sheet. Leaving the sheet without an outcome counts as a cancel. */
export function useAccountDeletion(close: () => void) {
  const {t} = useTranslation();
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectorUser);
  const wasInWeb = useAppSelector(selectorUserWasInWeb);
  const [isDeleting, setIsDeleting] = useState(false);
  const isUnanswered = useRef(false);

  const logAnswer = (option: string, more?: {error: string}) =>
    AnalyticsModule.getInstance().logEvent('question_answered', {
      ...QUESTION,
      option,
      was_in_web: wasInWeb,
      was_in_app: true,
      account_create_time: String(user?.accountCreationTime),
      user_email: user?.email ?? '',
      ...more,
    });

  async function deleteAccount() {
    if (isDeleting) return;
    setIsDeleting(true);
    // The restart takes the sheet away before the answer is here: that is no cancel.
    isUnanswered.current = false;
    const end = user ? await dispatch(removeUser()) : undefined;
    setIsDeleting(false);
    if (removeUser.fulfilled.match(end)) {
      close();
      logAnswer('delete');
      await showToastAfterRestart(t('accountWasDeleted'));
      return;
    }
    showToast('error', t('somethingWentWrong'));
    logAnswer('failed', {error: end?.payload ?? 'No user to delete'});
  }

  return {
    isDeleting,
    deleteAccount,
    handleShown() {
      isUnanswered.current = true;
      AnalyticsModule.getInstance().logEvent('question_shown', {...QUESTION, option: 'delete / cancel'});
    },
    handleDismiss() {
      if (isUnanswered.current) logAnswer('cancel');
      isUnanswered.current = false;
    },
  };
}
