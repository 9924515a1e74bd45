import i18next from 'i18next';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {type EPqSatisfaction} from '#/analytics/remoteConfig/PqFormData';
import {inAppReview} from '#/platform/review/inAppReview';
import {toast} from '#/ui/toasts/toast';

export function thankForAnswer(option: EPqSatisfaction, place?: string) {
  toast.show({
    type: 'success',
    text1: i18next.t('pqFormThankYouTitle'),
    text2: i18next.t('pqFormThankYouSubtitle'),
    visibilityTime: 2000,
  });
  AnalyticsModule.getInstance().logEvent('message_shown', {
    id: 'pq_thank_you',
    option,
    place1: place,
  });
}

/** A content viewer may say so in the store. Where it has no prompt, nobody is asked. */
export const askForReview = () => void inAppReview.request().catch(() => undefined);
