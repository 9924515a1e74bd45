import {postJson} from '#/platform/http/postJson';

import {getIdTokenWithTimeout} from './getIdTokenWithTimeout';

/** Sends JSON to one of the product's functions in the name of the viewer. */
export async function postAsViewer(url: string, body: object, timeoutMs: number) {
  const token = await getIdTokenWithTimeout();
  const response = await postJson(url, body, {token, timeoutMs});
  if (!response.ok) throw new Error(`Status ${response.status}`);
  return response;
}
