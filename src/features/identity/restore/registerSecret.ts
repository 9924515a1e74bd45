import {AppConstants} from '#/core/constants/AppConstants';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {clock} from '#/platform/clock/clock';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {HttpFailure} from '#/platform/http/httpClient';
import {postJson} from '#/platform/http/postJson';

const TIMEOUT_MS = 10 * ONE_SECOND_IN_MS;
const RETRY_PAUSE_MS = 2 * ONE_SECOND_IN_MS;

/** Binds a secret to the token's account, in place of the one before. Tells whether the server took it. */
export async function registerSecret(secret: string, token: string, isCancelled: () => boolean) {
  for (let attempt = 1; ; attempt++) {
    try {
      return await request(secret, token);
    } catch (error) {
      crashReporter.recordError(error, ErrorIds.androidSessionRestoreFailed);
      if (!(error instanceof HttpFailure) || attempt === 2) return false;
    }
    await clock.sleep(RETRY_PAUSE_MS);
    if (isCancelled()) return false;
  }
}

async function request(secret: string, token: string) {
  const options = {token, timeoutMs: TIMEOUT_MS};
  const response = await postJson(AppConstants.REGISTER_RESTORE_KEY_ENDPOINT, {secret}, options);
  if (!response.ok) throw new Error(`register_restore_key: status ${response.status}`);
  const body = await response.json<{success?: unknown} | null>().catch(() => null);
  if (body?.success === true) return true;
  crashReporter.recordError(
    new Error('register_restore_key answered without success:true'),
    ErrorIds.androidSessionRestoreRegisterRejectedFailed,
  );
  return false;
}
