import {type UserSocialInfo} from '#/core/records/UserSocialInfo';

type Viewer = {userSocialInfo?: UserSocialInfo | null; isLoggedIn: boolean};

/** How events call the way into the account. */
export function getCurrentLoginMethod({userSocialInfo, isLoggedIn}: Viewer) {
  if (userSocialInfo?.fb_user_id) return 'Facebook';
  if (userSocialInfo?.google_user_id) return 'Google';
  if (userSocialInfo?.apple_user_id) return 'Apple';
  return isLoggedIn && userSocialInfo === null ? 'Email' : '';
}
