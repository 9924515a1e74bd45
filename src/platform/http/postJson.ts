import {sendHttpRequest} from './httpClient';

/** `token` names the viewer for whom it is asked. */
export const postJson = (
  url: string,
  body: object,
  {token, timeoutMs}: {token?: string; timeoutMs: number},
) =>
  sendHttpRequest({
    url,
    method: 'POST',
    headers: {
      Accept: 'application/json',
      'Content-Type': 'application/json',
      ...(token && {Authorization: `Bearer ${token}`}),
    },
    body: JSON.stringify(body),
    timeoutMs,
  });
