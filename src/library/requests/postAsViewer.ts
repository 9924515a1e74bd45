import {getIdTokenWithTimeout} from '#/core/auth/getIdTokenWithTimeout';
import {sendHttpRequest} from '#/platform/http/httpClient';

/** Sends JSON to one of the product's functions in the name of the viewer. */
export async function postAsViewer(url: string, body: object, timeoutMs: number) {
  const token = await getIdTokenWithTimeout();
  const response = await sendHttpRequest({
    url,
    method: 'POST',
    headers: {
      Accept: 'application/json',
      'Content-Type': 'application/json',
      Authorization: `Bearer ${token}`,
    },
    body: JSON.stringify(body),
    timeoutMs,
  });
  if (!response.ok) throw new Error(`Status ${response.status}`);
  return response;
}
