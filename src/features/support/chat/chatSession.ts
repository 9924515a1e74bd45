import {AppConstants} from '#/core/constants/AppConstants';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {type UserRecord} from '#/core/records/UserDocument';
import {dispatch, getState} from '#/core/store/appStore';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {deviceFacts} from '#/platform/device/deviceFacts';
import {supportChat} from '#/platform/services';
import {selectorIsIntercomInitialized, selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {setIsIntercomInitialized} from '#/state/app/appSlice';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {selectorUser} from '#/state/profile/userSelectors';

/** Whom the messenger knows, or is about to. */
let loggedInUserId: string | undefined;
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

async function start({userId, email}: UserRecord) {
  const {appVersion, osVersion, brand, model} = deviceFacts;
  const identity = {userId, ...(email && {email})};
  await supportChat.initialize(AppConstants.SUPPORT_CHAT_API_KEY, AppConstants.SUPPORT_CHAT_APP_ID);
  await supportChat.setInAppMessageVisibility('GONE');
  if (userId) {
    loggedInUserId = userId;
    await supportChat.loginUserWithUserAttributes(identity);
  }
  await supportChat.updateUser({
    ...identity,
    languageOverride: selectorLanguage(getState()),
    customAttributes: {
      'Project name': 'lumvexa_app_rn',
      'Build app version': appVersion,
      'Device model': `${osVersion} / ${brand} ${model}`,
      'Enable profile redesign': true,
    },
  });
}
