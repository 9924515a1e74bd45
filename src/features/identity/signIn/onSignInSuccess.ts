import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {dispatch, getState} from '#/core/store/appStore';
import {clock} from '#/platform/clock/clock';
import {setting} from '#/platform/settings/settings';
import {selectorUser} from '#/state/profile/userSelectors';
import {setIsOrganic} from '#/state/profile/userSlice';

import {createUser, updateUser} from '../account/userDocument';
import {type Entry} from './enterAccount';

/** Apple's addresses for viewers who hide their own. */
const APPLE_PRIVATE_RELAY_DOMAIN = setting('APPLE_PRIVATE_RELAY_DOMAIN', '@privaterelay.appleid.com');

/** Whoever signed in on the web site before didn't find the app by themselves. */
export function markNonOrganic() {
  dispatch(setIsOrganic(false));
  AnalyticsModule.getInstance().setUserProperties({
    app_af_status: 'Non-organic',
    current_app_af_status: 'Non-organic',
  });
}

/** Brings the user document up to date with the way in, which `id` names in analytics. */
export async function onSignInSuccess({kind, user, profile}: Entry, id: string, place?: string) {
  const shown = profile.email ?? user.email;
  const isHidden = user.email?.endsWith(APPLE_PRIVATE_RELAY_DOMAIN);
  // An identity may have another address than the account that it opens.
  const email = (isHidden && selectorUser(getState())?.email) || user.email;
  const update = await dispatch(
    updateUser({
      userId: user.uid,
      ...(kind !== 'switched' && profile.name && {displayName: profile.name}),
      photoUrl: profile.picture ?? null,
      email,
    }),
  );

  const record = updateUser.fulfilled.match(update) ? update.payload : undefined;
  const wasInWeb = Boolean(record?.signInHistory?.web);
  AnalyticsModule.getInstance().logEvent('question_answered', {
    place,
    id,
    option: 'success',
    type: 'Login',
    user_email: shown ?? record?.email,
    ...(wasInWeb && {was_in_web: true}),
    ...(record?.initialSingInHistory?.app && {was_in_app: true}),
    account_create_time: String(record?.accountCreationTime ?? clock.now()),
  });
  if (wasInWeb) markNonOrganic();
}

/** The account has got an e-mail and a password. */
export async function onSignUpSuccess({user}: Entry, createdAt: number, place?: string) {
  const {uid: userId, email} = user;
  await dispatch(createUser({userId, displayName: null, photoUrl: null, email, isSignUp: true}));
  AnalyticsModule.getInstance().logEvent('sign_up_success', {
    place,
    id: 'Sign Up',
    type: 'Sign Up',
    user_email: email,
    account_create_time: String(createdAt),
  });
}
