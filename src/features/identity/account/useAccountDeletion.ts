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
export function useAccountDeletion(userId: string | undefined, close: () => void) {
  const {t} = useTranslation();
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectorUser);
  const wasInWeb = useAppSelector(selectorUserWasInWeb);
  const [isDeleting, setIsDeleting] = useState(false);
  const outcome = useRef<'none' | 'success' | 'failed'>('none');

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
    outcome.current = 'success';
    const end = userId ? await dispatch(removeUser()) : undefined;
    setIsDeleting(false);
    if (removeUser.fulfilled.match(end)) {
      close();
      logAnswer('delete');
      await showToastAfterRestart(t('accountWasDeleted'));
      return;
    }
    outcome.current = 'failed';
    showToast('error', t('somethingWentWrong'));
    logAnswer('failed', {error: end?.payload ?? 'No user to delete'});
  }

  return {
    isDeleting,
    deleteAccount,
    handleOpened() {
      outcome.current = 'none';
      AnalyticsModule.getInstance().logEvent('question_shown', {...QUESTION, option: 'delete / cancel'});
    },
    handleClosed() {
      if (outcome.current === 'none') logAnswer('cancel');
      outcome.current = 'none';
    },
  };
}
