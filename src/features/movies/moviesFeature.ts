import {isMoviePromotionEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {getMoviePromotionConditions} from '#/features/engagement/launch/launchModalConditions';
import {type Feature} from '#/navigation/Feature';
import {lazyModal} from '#/navigation/lazyScreen';
import {EStartupModal} from '#/state/app/EStartupModal';

import {getDailyShowCount} from './promotion/dailyShowCount';

export const moviesFeature: Feature = {
  launchModals: [
    {
      name: EStartupModal.MoviePromotion,
      component: lazyModal(async () => (await import('./promotion/MoviePromotionModal')).MoviePromotionModal),
      isEnabled: () => isMoviePromotionEnabled().isEnabled,
      conditions: getMoviePromotionConditions(() => getDailyShowCount('modalShown')),
    },
  ],
};
