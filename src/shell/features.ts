import {attributionFeature} from '#/features/attribution/attributionFeature';
import {creatorFeature} from '#/features/creator/creatorFeature';
import {discoveryFeature} from '#/features/discovery/discoveryFeature';
import {downloadsFeature} from '#/features/downloads/downloadsFeature';
import {engagementFeature} from '#/features/engagement/engagementFeature';
import {identityFeature} from '#/features/identity/identityFeature';
import {libraryFeature} from '#/features/library/libraryFeature';
import {moviesFeature} from '#/features/movies/moviesFeature';
import {onboardingFeature} from '#/features/onboarding/onboardingFeature';
import {playerFeature} from '#/features/player/playerFeature';
import {postplayFeature} from '#/features/postplay/postplayFeature';
import {profileFeature} from '#/features/profile/profileFeature';
import {qaFeature} from '#/features/qa/qaFeature';
import {supportFeature} from '#/features/support/supportFeature';
import {type Feature} from '#/navigation/Feature';

/** In the order in which their overlays start and lie above one another. */
export const features: readonly Feature[] = [
  identityFeature,
  attributionFeature,
  libraryFeature,
  supportFeature,
  engagementFeature,
  playerFeature,
  postplayFeature,
  downloadsFeature,
  profileFeature,
  discoveryFeature,
  moviesFeature,
  creatorFeature,
  onboardingFeature,
  qaFeature,
];
