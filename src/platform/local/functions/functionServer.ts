import {clock} from '../../clock/clock';
import {setHttpTransport, type Transport} from '../../http/httpClient';
import {networkControls} from '../../network/network';
import {LOCAL_SERVICES_ORIGIN} from '../../settings/settings';
import {accounts, tokens} from '../auth/accounts';
import {createGates} from '../createGates';

type FunctionCall = {
  headers: Headers;
  body: Record<string, unknown>;
  /** Whose valid ID token came with the request. */
  uid?: string;
};
type FunctionAnswer = {status?: number; body?: unknown};
export type FunctionHandler = (call: FunctionCall) => FunctionAnswer | Promise<FunctionAnswer>;

type Failure = {path: string; outcome: number | 'timeout' | 'offline'; times: number};
/** A request as it was seen here; credentials are left out. */
type SeenRequest = {path: string; method: string; uid?: string; body: unknown; status?: number};

const KEPT_REQUESTS = 500;
const handlers = new Map<string, FunctionHandler>();
const failures: Failure[] = [];
const seen: SeenRequest[] = [];
const held = createGates();

export const functionControls = {
  requests: (): readonly SeenRequest[] => seen,
  /** Lets the next requests to a path fail: with a status, without an answer, or without a connection. */
  fail(path: string, outcome: Failure['outcome'], times = 1) {
    failures.push({path: path.replace(/^\//, ''), outcome, times});
  },
  /** Keeps answers of a path back until it is released. */
  hold: held.close,
  release: held.open,
  reset() {
    held.openAll();
    failures.length = 0;
    seen.length = 0;
  },
};

/** Answers the product's functions in place of their servers, behind the app's real HTTP client. */
export function startFunctionServer(functions: Record<string, FunctionHandler>) {
  for (const [path, handler] of Object.entries(functions)) handlers.set(path, handler);
  // The demo's own files have no origin in their addresses.
  setHttpTransport(
    network => (address, options) =>
      address.startsWith(`${LOCAL_SERVICES_ORIGIN}/`)
        ? answer(new URL(address), options)
        : network(address, options),
  );
}

async function answer(url: URL, options: RequestInit): ReturnType<Transport> {
  if (!networkControls.isOnline) throw new TypeError('Network request failed');
  const path = url.pathname.slice(1);
  const call = readCall(options);
  const request: SeenRequest = {path, method: options.method ?? 'GET', uid: call.uid, body: call.body};
  seen.push(request);
  if (seen.length > KEPT_REQUESTS) seen.shift();

  await held.pass(path);
  const outcome = takeFailure(path);
  if (outcome === 'offline') throw new TypeError('Network request failed');
  if (outcome === 'timeout') return untilAborted(options.signal);
  const {status = 200, body = {}}: FunctionAnswer = outcome
    ? {status: outcome}
    : await (handlers.get(path)?.(call) ?? {status: 404, body: {error: 'NOT_FOUND'}});
  request.status = status;
  return new Response(JSON.stringify(body), {status, headers: {'Content-Type': 'application/json'}});
}

function readCall(options: RequestInit): FunctionCall {
  const headers = new Headers(options.headers);
  const token = /^Bearer (.+)$/.exec(headers.get('Authorization') ?? '')?.[1];
  const known = token === undefined ? undefined : tokens.find('id', token);
  const isValid = known !== undefined && !known.isExpired && accounts.get(known.uid) !== undefined;
  return {
    headers,
    body: typeof options.body === 'string' ? (JSON.parse(options.body) as Record<string, unknown>) : {},
    uid: isValid ? known.uid : undefined,
  };
}

function takeFailure(path: string) {
  const failure = failures.find(candidate => candidate.path === path);
  if (!failure) return undefined;
  failure.times -= 1;
  if (failure.times <= 0) failures.splice(failures.indexOf(failure), 1);
  return failure.outcome;
}

const untilAborted = (signal?: AbortSignal | null) =>
  new Promise<never>((_, reject) => {
    const abort = () => reject(new DOMException('Aborted', 'AbortError'));
    if (signal?.aborted) abort();
    else signal?.addEventListener('abort', abort);
  });

/** For functions that only a signed-in user may call. */
export const forUsers =
  (
    handler: (call: FunctionCall & {uid: string}) => FunctionAnswer | Promise<FunctionAnswer>,
  ): FunctionHandler =>
  call =>
    call.uid === undefined
      ? {status: 401, body: {error: 'UNAUTHENTICATED'}}
      : handler({...call, uid: call.uid});

/** The server's clock is right; a device's may not be. */
const SERVER_AHEAD = 90_000;
export const serverNow = () => clock.now() + SERVER_AHEAD;
