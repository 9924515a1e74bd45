import {clock} from '../clock/clock';

type HttpRequest = {
  url: string;
  method?: 'GET' | 'POST' | 'PUT' | 'DELETE';
  headers?: Record<string, string>;
  body?: string;
  timeoutMs?: number;
  signal?: AbortSignal;
  /** A redirect is followed unless this says that it is a failure. */
  redirect?: 'follow' | 'error';
};

export type HttpResponse = {
  status: number;
  ok: boolean;
  /** Where the answer came from, after redirects. */
  url: string;
  header(name: string): string | null;
  text(): Promise<string>;
  json<Body = unknown>(): Promise<Body>;
};

type HttpFailureKind = 'timeout' | 'aborted' | 'network' | 'off';

/** No answer came. An answer with an error status is an answer, not this. "off": this build has no such service. */
export class HttpFailure extends Error {
  override name = 'HttpFailure';
  constructor(
    readonly kind: HttpFailureKind,
    message: string,
  ) {
    super(message);
  }
}

/** No failure that anybody could mend, now or by another try. */
export const isServiceOff = (error: unknown) => error instanceof HttpFailure && error.kind === 'off';

export type Transport = (url: string, options: RequestInit) => Promise<Response>;

const overNetwork: Transport = (url, options) => fetch(url, options);
let transport = overNetwork;

/** Lets local services answer for the hosts that they stand in for. */
export const setHttpTransport = (wrap: (network: Transport) => Transport) => {
  transport = wrap(overNetwork);
};

export async function sendHttpRequest(request: HttpRequest): Promise<HttpResponse> {
  const {url, method = 'GET', headers, body, timeoutMs, signal, redirect} = request;
  // A browser would ask the page itself.
  if (!url) throw new HttpFailure('off', 'The service has no address');
  const controller = new AbortController();
  let stopped: HttpFailureKind | undefined;
  const stop = (kind: HttpFailureKind) => {
    stopped ??= kind;
    controller.abort();
  };
  const abort = () => stop('aborted');
  if (signal?.aborted) abort();
  signal?.addEventListener('abort', abort);
  const cancelTimeout = timeoutMs === undefined ? undefined : clock.after(timeoutMs, () => stop('timeout'));
  try {
    const response = await transport(url, {method, headers, body, redirect, signal: controller.signal});
    // The body is part of the answer: reading it here keeps it under the same time-out.
    const text = await response.text();
    return {
      status: response.status,
      ok: response.ok,
      url: response.url || url,
      header: name => response.headers.get(name),
      text: async () => text,
      json: async <Body>() => JSON.parse(text) as Body,
    };
  } catch (error) {
    throw new HttpFailure(stopped ?? 'network', error instanceof Error ? error.message : String(error));
  } finally {
    cancelTimeout?.();
    signal?.removeEventListener('abort', abort);
  }
}
