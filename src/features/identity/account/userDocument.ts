import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {nameViewer} from '#/analytics/nameViewer';
import {getCrmAbGroup} from '#/analytics/ostravineEvents/getCrmAbGroup';
import {getIdTokenWithTimeout} from '#/core/auth/getIdTokenWithTimeout';
import {ECUSTOMER_IO_USER_ATTRIBUTES} from '#/core/constants/enumerations/ECUSTOMER_IO_USER_ATTRIBUTES';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {appLaunchParamsUtils} from '#/core/launchParameters/appLaunchParamsUtils';
import {type SignInHistory, type UserRecord} from '#/core/records/UserDocument';
import {createRequest, type RequestContext, RequestRefused} from '#/core/store/createRequest';
import {isAccountRefused} from '#/platform/auth/AuthService';
import {clock} from '#/platform/clock/clock';
import {within} from '#/platform/clock/within';
import {authService, documentDatabase} from '#/platform/services';
import {
  createUserRequest,
  getUserRequest,
  updateUserRequest,
  type UserCreation,
  type UserFetch,
  type UserUpdate,
} from '#/state/profile/userRequests';
import {setCrmAbGroup, setHasSeenUpdatedPoliciesModalV2} from '#/state/profile/userSlice';

const documentOf = (userId: string) => documentDatabase.doc(`users/${userId}`);
const signInHistoryOf = (userId: string) => documentOf(userId).collection('metadata').doc('signInHistory');

const readDocument = (userId: string) => FirestoreService.getDocumentById<UserRecord>('users', userId);
const readSignInHistory = (userId: string) =>
  FirestoreService.getInnerDocumentById<SignInHistory>('users', userId, 'metadata', 'signInHistory');

/** The device keeps a write that the server doesn't answer, and sends it as soon as it can: nobody waits for that. */
const untilSent = (write: Promise<void>) => within(5 * ONE_SECOND_IN_MS, write);

/** An answer that comes after the account was left must not bring it back. */
function requireSignedIn(userId: string) {
  if (authService.currentUser()?.uid !== userId) throw new RequestRefused('The account was left');
}

/** A document is missing, too, when the account was deleted on another device. Then it mustn't come back. */
async function requireAccount() {
  const {createdAt = 0} = authService.currentUser() ?? {};
  // At a first start nobody waits for it.
  if (Math.abs(clock.now() - createdAt) < 10 * ONE_SECOND_IN_MS) return;
  try {
    await getIdTokenWithTimeout(true);
  } catch (error) {
    if (!isAccountRefused(error)) throw error;
    await authService.signOut();
    throw new RequestRefused('The account was deleted');
  }
}

/** Creates the document of an account that is seen for the first time; gives the stored one otherwise. */
export const createUser = createRequest(createUserRequest, create, {
  errorId: ErrorIds.userCreateUserFailed,
  retries: false,
});

/** Changes only what is given. */
export const updateUser = createRequest(updateUserRequest, update, {
  errorId: ErrorIds.userUpdateUserFailed,
  retries: false,
});

export const getUser = createRequest(getUserRequest, fetchUser, {
  errorId: ErrorIds.userFetchUserFailed,
  retries: false,
});

async function create(creation: UserCreation, {dispatch}: RequestContext): Promise<UserRecord> {
  const {userId, displayName, email, isSignUp = false, isAnonymousCreate = false} = creation;
  const stored = await readDocument(userId);
  requireSignedIn(userId);
  if (stored?.userId) {
    // A name that a guest has chosen stays theirs.
    if (isSignUp) void dispatch(updateUser({userId, email, ...(displayName && {displayName})}));
    return stored;
  }

  await requireAccount();
  requireSignedIn(userId);
  const user: UserRecord = {userId, email, photoUrl: null, displayName};
  await documentOf(userId).set(user);
  requireSignedIn(userId);
  if (!appLaunchParamsUtils.skipNewUserPoliciesAcceptance) dispatch(setHasSeenUpdatedPoliciesModalV2(true));
  if (!isAnonymousCreate) {
    user.accountCreationTime = authService.currentUser()?.createdAt ?? clock.now();
    user.signInHistory = {app: user.accountCreationTime};
    await signInHistoryOf(userId).set(user.signInHistory);
  }

  const crmAbGroup = getCrmAbGroup(userId);
  // The store hears of them only afterwards.
  nameViewer(user);
  AnalyticsModule.getInstance().setUserProperty(ECUSTOMER_IO_USER_ATTRIBUTES.CRM_AB_GROUP, crmAbGroup);
  dispatch(setCrmAbGroup({userId, value: crmAbGroup}));
  return user;
}

async function update(
  {userId, email, photoUrl, displayName, avatarUrl, preferences}: UserUpdate,
  {dispatch}: RequestContext,
): Promise<UserRecord | undefined> {
  const {createdAt, lastSignInAt = clock.now()} = authService.currentUser() ?? {};
  const stored = await readDocument(userId);
  if (!stored) {
    void dispatch(createUser({userId, displayName: displayName ?? null, email: email ?? null}));
    return undefined;
  }

  const changes = {
    ...(email && {email}),
    ...(photoUrl && {photoUrl}),
    ...(displayName !== undefined && {displayName}),
    ...(avatarUrl !== undefined && {avatarUrl}),
    ...(preferences !== undefined && {preferences}),
  };
  if (Object.keys(changes).length) await untilSent(documentOf(userId).update(changes));
  // Where the server can't be reached, what was never read here can't be read.
  const history = await readSignInHistory(userId).catch(() => null);
  await untilSent(signInHistoryOf(userId).set({app: lastSignInAt}, {merge: true}));
  requireSignedIn(userId);
  return {
    ...stored,
    ...changes,
    userId,
    accountCreationTime: createdAt ?? stored.accountCreationTime,
    signInHistory: {...history, app: lastSignInAt},
    initialSingInHistory: history ?? {},
  };
}

async function fetchUser(
  {userId, trackQuestionAnswered = false, loginMethod = 'unknown'}: UserFetch,
  {dispatch}: RequestContext,
): Promise<UserRecord | undefined> {
  const stored = await readDocument(userId);
  const history = await readSignInHistory(userId);
  requireSignedIn(userId);
  if (!stored) {
    if (trackQuestionAnswered) throw new Error('users doc missing');
    const {displayName = null, email = null, isAnonymous = true} = authService.currentUser() ?? {};
    await dispatch(createUser({userId, displayName, email, isAnonymousCreate: isAnonymous}));
    return undefined;
  }

  const user: UserRecord = {
    ...stored,
    userId,
    accountCreationTime: stored.accountCreationTime ?? authService.currentUser()?.createdAt,
    signInHistory: history ?? undefined,
  };
  if (trackQuestionAnswered) {
    nameViewer(user);
    logReturn(user, loginMethod);
  }
  return user;
}

/** The account came back after a reinstall. */
function logReturn(
  {email, accountCreationTime, signInHistory}: UserRecord,
  loginMethod: NonNullable<UserFetch['loginMethod']>,
) {
  const isAnonymous = loginMethod === 'anonymous';
  AnalyticsModule.getInstance().logEvent('question_answered', {
    place: 'Reinstall_login',
    id: loginMethod,
    type: isAnonymous ? 'Reinstall' : 'Login',
    user_email: email,
    account_create_time: String(accountCreationTime),
    ...(!isAnonymous && {option: 'success', was_in_web: Boolean(signInHistory?.web), was_in_app: true}),
  });
}
