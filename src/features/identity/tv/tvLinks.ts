import {getIdTokenWithTimeout} from '#/core/auth/getIdTokenWithTimeout';
import {AppConstants} from '#/core/constants/AppConstants';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {postJson} from '#/platform/http/postJson';

export type TvSignInResult =
  | {ok: true}
  | {ok: false; reason: 'invalidCode' | 'unknown'}
  | {ok: false; reason: 'rateLimited'; retryAfterMs: number | null}
  | {ok: false; reason: 'deviceLimit'; limit: number | null};

const TIMEOUT_MS = 15 * ONE_SECOND_IN_MS;
const USELESS_CODE = ['INVALID_CODE', 'EXPIRED', 'ALREADY_CLAIMED', 'ALREADY_REDEEMED'];

async function post(url: string, body: object) {
  const token = await getIdTokenWithTimeout();
  if (!token) throw new Error('User not authenticated');
  return postJson(url, body, {token, timeoutMs: TIMEOUT_MS});
}

const toNumber = (value: unknown) => (typeof value === 'number' ? value : null);

/** Signs the TV that shows the code in to this account. Never fails. */
export async function signInOnTv(code: string): Promise<TvSignInResult> {
  try {
    const response = await post(AppConstants.CLAIM_TV_LINK_CODE_ENDPOINT, {code});
    if (response.ok) return {ok: true};
    const answer = await response.json<Record<string, unknown> | null>().catch(() => null);
    const error = String(answer?.error);
    if (USELESS_CODE.includes(error)) return {ok: false, reason: 'invalidCode'};
    if (error === 'RATE_LIMITED')
      return {ok: false, reason: 'rateLimited', retryAfterMs: toNumber(answer?.retryAfterMs)};
    if (error === 'TOO_MANY_DEVICES')
      return {ok: false, reason: 'deviceLimit', limit: toNumber(answer?.limit)};
    throw new Error(`claim_tv_link_code: ${response.status} ${error}`);
  } catch (error) {
    crashReporter.recordError(error, ErrorIds.tvSignInSubmitCodeFailed);
    return {ok: false, reason: 'unknown'};
  }
}

/** Tells whether it worked. Never fails. */
export async function signOutAllTvs() {
  try {
    const {ok, status} = await post(AppConstants.RELEASE_TV_LINK_SESSIONS_ENDPOINT, {});
    if (!ok) throw new Error(`release_tv_link_sessions: ${status}`);
    return true;
  } catch (error) {
    crashReporter.recordError(error, ErrorIds.tvSignInReleaseSessionsFailed);
    return false;
  }
}
