import {AppConstants} from '#/core/constants/AppConstants';
import {ELinkProviderType} from '#/core/constants/enumerations/ELinkProviderType';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {sha256Hex} from '#/core/digests/sha256Hex';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {postJson} from '#/platform/http/postJson';

type LinkAnswer = {
  type: ELinkProviderType;
  /** Of the account that has the identity. */
  sourceEmail?: string;
};

const TIMEOUT_MS = 15 * ONE_SECOND_IN_MS;

/** Asks what to do with an identity. Without an answer the sign-in service finds out by trying to link it. */
export async function handleUserLinking(
  providerId: string,
  token: string,
  rawNonce?: string,
): Promise<LinkAnswer> {
  try {
    const body = {providerId, ...(rawNonce && {nonce: sha256Hex(rawNonce)})};
    const response = await postJson(AppConstants.LINK_PROVIDER_ENDPOINT, body, {
      token,
      timeoutMs: TIMEOUT_MS,
    });
    if (!response.ok) throw new Error(`Link provider: status ${response.status}`);
    const {type, email} = await response.json<{type: ELinkProviderType; email?: string | null}>();
    return {type, sourceEmail: email ?? undefined};
  } catch (error) {
    crashReporter.recordError(error, ErrorIds.useSocialSignInHandleUserLinkingFailed);
    return {type: ELinkProviderType.EMAIL_VERIFY};
  }
}
