import {postAsViewer} from '#/core/auth/postAsViewer';
import {AppConstants} from '#/core/constants/AppConstants';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {type UserRecord} from '#/core/records/UserDocument';
import {dispatch, getState} from '#/core/store/appStore';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {deviceFacts} from '#/platform/device/deviceFacts';
import {authService, supportChat} from '#/platform/services';
import {selectorIsIntercomInitialized, selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {setIsIntercomInitialized} from '#/state/app/appSlice';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {selectorUser} from '#/state/profile/userSelectors';

const TIMEOUT_MS = 5 * ONE_SECOND_IN_MS;

/** For whom the messenger is there, or is about to be. */
let loggedInUserId: string | undefined;
let isIdentified = false;
let underWay: Promise<void> | undefined;

/** Brings the messenger to whoever is the viewer now. One run at a time; it sees what changes meanwhile. */
export const syncSupportChat = () =>
  (underWay ??= run().finally(() => {
    underWay = undefined;
  }));

async function run() {
  try {
    while (await takeStep());
  } catch (error) {
    crashReporter.recordError(error, ErrorIds.useInitIntercomInitializeFailed);
  }
}

/** Tells whether there may be another step to take. */
async function takeStep() {
  const state = getState();
  const user = selectorUser(state);
  if (loggedInUserId && loggedInUserId !== user?.userId) {
    // The next viewer must not see what this one wrote.
    await supportChat.logout();
    loggedInUserId = undefined;
    return true;
  }
  if (!user || !selectorIsRemoteConfigInit(state) || selectorIsIntercomInitialized(state)) return false;
  await start(user);
  if (selectorUser(getState())?.userId === user.userId) dispatch(setIsIntercomInitialized(true));
  return true;
}

async function start(user: UserRecord) {
  const {appVersion, osVersion, brand, model} = deviceFacts;
  await supportChat.initialize(AppConstants.SUPPORT_CHAT_API_KEY, AppConstants.SUPPORT_CHAT_APP_ID);
  await supportChat.setInAppMessageVisibility('GONE');
  loggedInUserId = user.userId;
  isIdentified = false;
  const isKnown = await identify(user);
  if (!isKnown) await supportChat.loginUnidentifiedUser();
  await supportChat.updateUser({
    ...(isKnown && toIdentity(user)),
    languageOverride: selectorLanguage(getState()),
    customAttributes: {
      'Project name': 'lumvexa_app_rn',
      'Build app version': appVersion,
      'Device model': `${osVersion} / ${brand} ${model}`,
      'Enable profile redesign': true,
    },
  });
}

const toIdentity = ({userId, email}: UserRecord) => ({userId, ...(email && {email})});

/** Tells whether the messenger knows the viewer. Without the product's word for it they stay somebody. */
async function identify(user: UserRecord) {
  const userHash = await requestUserHash().catch(error =>
    crashReporter.recordError(error, ErrorIds.useInitIntercomIdentityFailed),
  );
  // It is for whoever is signed in.
  const isSame = authService.currentUser()?.uid === user.userId && loggedInUserId === user.userId;
  if (!userHash || !isSame) return false;
  await supportChat.loginUserWithUserAttributes({...toIdentity(user), userHash});
  isIdentified = true;
  return true;
}

async function requestUserHash() {
  const body = {platform: supportChat.platform};
  const response = await postAsViewer(AppConstants.SUPPORT_CHAT_IDENTITY_ENDPOINT, body, TIMEOUT_MS);
  return (await response.json<{userHash?: string}>()).userHash;
}

/** The chat is opened: what stood in the way of knowing the viewer may be gone. */
export async function identifyLater() {
  const user = selectorUser(getState());
  if (user && user.userId === loggedInUserId && !isIdentified) await identify(user);
}
