import {isPhoneNumberCollectionEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {getIdTokenWithTimeout} from '#/core/auth/getIdTokenWithTimeout';
import {AppConstants} from '#/core/constants/AppConstants';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {tryLater} from '#/core/network/tryLater';
import {dispatch, getState} from '#/core/store/appStore';
import {untilState} from '#/core/store/untilState';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {postJson} from '#/platform/http/postJson';
import {authService} from '#/platform/services';
import {selectorIsHomeReqComplete} from '#/state/app/appSelectors';
import {setHomeReqComplete} from '#/state/app/appSlice';
import {belongingsArrived} from '#/state/profile/accountActions';
import {selectorUser} from '#/state/profile/userSelectors';

import {getFinishedEpisodesEvents} from '../account/finishedEpisodesEvents';
import {getAgeConfirmedSeriesIds} from '../account/getAgeConfirmedSeriesIds';
import {fetchPhoneState} from '../phone/phoneRequests';
import {clearRestoreKeys} from '../restore/clearRestoreKeys';
import {ensureRestoreKeys} from '../restore/ensureRestoreKeys';
import {guestKeys} from './guestKeys';
import {moveNotes} from './moveNotes';

const TIMEOUT_MS = 15 * ONE_SECOND_IN_MS;
const LONGEST_READ_MS = 30 * ONE_SECOND_IN_MS;

let running: Promise<void> | undefined;
let failures = 0;
let cancelRetry = () => {};

/**
 * Brings in what the signed-in account is still to get from guests. Ends after one try for each; what failed is
 * tried again until it has worked, at later starts too.
 */
export const moveBelongings = () =>
  (running ??= run().finally(() => {
    running = undefined;
  }));

/** What guests have gathered is still on its way into the signed-in account. */
export function areBelongingsMissing() {
  const uid = authService.currentUser()?.uid;
  return uid !== undefined && moveNotes.into(uid).length > 0;
}

async function run() {
  cancelRetry();
  const failed = new Set<string>();
  // Another account may be signed in after each of them.
  for (;;) {
    const to = authService.currentUser()?.uid;
    const from = to && moveNotes.into(to).find(guest => !failed.has(guest));
    if (!from) break;
    try {
      await move(from, to);
    } catch (error) {
      failed.add(from);
      // One report for each time that the service is away.
      if (!failures) crashReporter.recordError(error, ErrorIds.useWeb2AppLoginTransferUserDataFailed);
    }
  }
  failures = failed.size && failures + 1;
  if (failures) cancelRetry = tryLater(failures, () => void moveBelongings());
}

async function move(from: string, to: string) {
  const keys = guestKeys.read(from);
  try {
    if (keys && !(await requestTransfer(from, to, keys.token))) {
      const token = await guestKeys.renewToken(from);
      if (token && !(await requestTransfer(from, to, token))) throw new Error('User data transfer: refused');
    }
  } catch (error) {
    void guestKeys.addSecret(from);
    throw error;
  }
  // The one who was to have it may have been a guest, and gone on meanwhile.
  if (!moveNotes.into(to).includes(from)) return;
  void endMove(from);
  void showArrived(to);
}

/** A sign-in that is under way reads everything after it. */
async function showArrived(userId: string) {
  const isShown = () => selectorUser(getState())?.userId === userId;
  if (!isShown()) return;
  // What is being read at the moment may lack them.
  await untilState(selectorIsHomeReqComplete, LONGEST_READ_MS);
  if (!isShown()) return;
  dispatch(belongingsArrived());
  dispatch(setHomeReqComplete(false));
  void dispatch(getAgeConfirmedSeriesIds({userId}));
  void dispatch(getFinishedEpisodesEvents({userId}));
  if (isPhoneNumberCollectionEnabled()) void dispatch(fetchPhoneState());
}

/** False when the guest's token isn't accepted: it has expired, or the guest is gone. */
async function requestTransfer(sourceUid: string, to: string, sourceToken: string) {
  // The token below has to be that of the account which the note names.
  if (authService.currentUser()?.uid !== to) throw new Error('User data transfer: the account was left');
  const token = await getIdTokenWithTimeout();
  const body = {sourceUid, sourceToken};
  const response = await postJson(AppConstants.USER_DATA_TRANSFER_ENDPOINT, body, {
    token,
    timeoutMs: TIMEOUT_MS,
  });
  if (response.status === 200) return true;
  const text = await response.text();
  // A proxy may refuse, too, which says nothing about the guest.
  if (response.status === 403 && text.includes('"FORBIDDEN"')) return false;
  throw new Error(`User data transfer: ${response.status} ${text}`);
}

/** Until now a reinstall would have brought the guest back. */
function endMove(from: string) {
  moveNotes.drop(from);
  guestKeys.forget(from);
  const account = authService.currentUser();
  return account && !account.providerIds.length
    ? ensureRestoreKeys('after_switch', from)
    : clearRestoreKeys({uid: from});
}

/** The account is deleted: nothing is to come into it or out of it, nor is anybody to be brought back. */
export const forgetMovesOf = (uid: string) => Promise.all([...moveNotes.into(uid), uid].map(endMove));
