import {getIdTokenWithTimeout} from '#/core/auth/getIdTokenWithTimeout';
import {AppConstants} from '#/core/constants/AppConstants';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {getRetryDelay} from '#/core/network/getRetryDelay';
import {waitForNetwork} from '#/core/network/waitForNetwork';
import {dispatch} from '#/core/store/appStore';
import {clock} from '#/platform/clock/clock';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {postJson} from '#/platform/http/postJson';
import {authService} from '#/platform/services';
import {clearAttributionAiSeries} from '#/state/profile/accountActions';

/** The account that was left, with its own token: nobody else may take its belongings. */
export type TransferSource = {uid: string; token: string};

const TIMEOUT_MS = 15 * ONE_SECOND_IN_MS;
const MOST_LATE_TRIES = 6;

/** Moves what an account gathered into the one that is signed in now. Tells whether that is done. */
export async function transferUserData({uid, token: sourceToken}: TransferSource) {
  try {
    const token = await getIdTokenWithTimeout();
    const body = {sourceUid: uid, sourceToken};
    const response = await postJson(AppConstants.USER_DATA_TRANSFER_ENDPOINT, body, {
      token,
      timeoutMs: TIMEOUT_MS,
    });
    if (response.status === 200) return true;
    throw new Error(`User data transfer: ${response.status} ${await response.text()}`);
  } catch (error) {
    crashReporter.recordError(error, ErrorIds.useWeb2AppLoginTransferUserDataFailed);
    return false;
  }
}

/** Goes on trying while the viewer uses the new account, whose lists are read anew once it has worked. */
export async function transferUserDataLater(source: TransferSource, onDone: () => void) {
  const uid = authService.currentUser()?.uid;
  for (let failures = 1; failures <= MOST_LATE_TRIES; failures++) {
    await clock.sleep(getRetryDelay(failures));
    await new Promise<void>(resolve => void waitForNetwork(resolve));
    if (authService.currentUser()?.uid !== uid) return;
    if (!(await transferUserData(source))) continue;
    dispatch(clearAttributionAiSeries());
    onDone();
    return;
  }
}
