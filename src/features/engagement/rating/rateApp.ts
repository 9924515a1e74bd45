import {
  isInAppRateAndroidEnabled,
  isOneStarSupportFlowEnabled,
} from '#/analytics/remoteConfig/remoteConfigGetters';
import {ONE_MINUTE_IN_MS} from '#/core/constants/time';
import {getStoreReviewUrl, GOOGLE_PLAY_LISTING_URL, isGalaxy} from '#/core/device/androidStore';
import {getState} from '#/core/store/appStore';
import {openOneStarSupportChat} from '#/features/support/chat/openSupportChat';
import {within} from '#/platform/clock/within';
import {links} from '#/platform/links/links';
import {inAppReview} from '#/platform/review/inAppReview';
import {selectorIsIntercomInitialized} from '#/state/app/appSelectors';
import {selectorLanguage} from '#/state/language/languageSelectors';

/** Where a rating led: the first three count as given. */
export type RatingOutcome = 'rated' | 'supportChat' | 'feedbackForm' | 'noStore';

const openLater = (url: string) => void links.open(url).catch(() => undefined);

/** The store's own prompt answers when it has closed. One that never does must not keep the app waiting. */
const askInApp = () =>
  within(ONE_MINUTE_IN_MS, inAppReview.request()).then(
    () => true,
    () => false,
  );

async function rateInStore(): Promise<RatingOutcome> {
  if (isGalaxy) {
    openLater(getStoreReviewUrl());
    return 'rated';
  }
  if (isInAppRateAndroidEnabled() && (await askInApp())) return 'rated';
  if (!(await links.canOpen(GOOGLE_PLAY_LISTING_URL).catch(() => false))) return 'noStore';
  openLater(GOOGLE_PLAY_LISTING_URL);
  return 'rated';
}

/** Brings each answer to where it helps most: praise to the store, trouble to the support. */
export async function rateApp(rating: number): Promise<RatingOutcome> {
  if (rating > 3) return rateInStore();
  const state = getState();
  const hasSupportFlow = isOneStarSupportFlowEnabled() && selectorIsIntercomInitialized(state);
  if (rating > 1 || !hasSupportFlow) return 'feedbackForm';
  return (await openOneStarSupportChat(selectorLanguage(state))) ? 'supportChat' : 'rated';
}
