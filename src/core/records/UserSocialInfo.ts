/** What the sign-in provider told about the account. */
export type UserSocialInfo = {
  google_user_id?: string;
  apple_user_id?: string;
  fb_user_id?: string;
  first_name?: string;
  last_name?: string;
};
