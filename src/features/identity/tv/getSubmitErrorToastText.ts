import {type TFunction} from 'i18next';

import {getTvRetryMinutes} from './tvCode';
import {type TvSignInResult} from './tvLinks';

type ToastText = {text1: string; text2?: string};

/** Says what a refused code means for the viewer. */
export function getSubmitErrorToastText(
  result: Extract<TvSignInResult, {ok: false}>,
  t: TFunction,
): ToastText {
  switch (result.reason) {
    case 'invalidCode':
      return {text1: t('incorrectCode'), text2: t('checkTheCodeOnYourTv')};
    case 'rateLimited': {
      const {retryAfterMs} = result;
      if (retryAfterMs === null) return {text1: t('signInErrorRateLimited')};
      const minutes = getTvRetryMinutes(retryAfterMs);
      return {text1: t('tooManyAttempts'), text2: t('tryAgainInMinutes', {0: minutes, count: minutes})};
    }
    case 'deviceLimit': {
      const {limit} = result;
      const text1 =
        limit === null
          ? t('tvDeviceLimitReached')
          : t('tvDeviceLimitReachedWithCount', {0: limit, count: limit});
      return {text1, text2: t('signOutOneTvToAddAnother')};
    }
    case 'unknown':
      return {text1: t('somethingWentWrongTryAgain')};
  }
}
