import {getIdTokenWithTimeout} from '#/core/auth/getIdTokenWithTimeout';
import {postJson} from '#/platform/http/postJson';

/** Goes out without a viewer, too. An error status fails like a missing answer. */
export async function postAttributionRequest<Answer>(url: string, body: object, timeoutMs: number) {
  const token = await getIdTokenWithTimeout().catch(() => undefined);
  const response = await postJson(url, body, {token, timeoutMs});
  if (!response.ok) throw new Error(`Attribution: ${response.status}`);
  return response.json<Answer>();
}
