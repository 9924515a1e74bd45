import {createServer, type IncomingHttpHeaders, type RequestListener, type Server} from 'node:http';
import {type AddressInfo} from 'node:net';

import {appStateControls} from '#/platform/appState/appState';
import {clockControls} from '#/platform/clock/clock';
import {setHttpTransport, type Transport} from '#/platform/http/httpClient';
import {randomControls} from '#/platform/random/random';

import {type CollectorEvent} from './CollectorEvent';
import {createEventsClient, type EventsClient, STORAGE_KEY} from './EventsClient';
import {type EventsClientOptions, type EventsDiagnostic} from './EventsClientOptions';

type Answer = {status?: number; headers?: Record<string, string>; body?: object | string; hangs?: boolean};
type Request = {path: string; headers: IncomingHttpHeaders; events: CollectorEvent[]};

let endpoint: string;
let requests: Request[] = [];
let answers: Answer[] = [];
let diagnostics: EventsDiagnostic[] = [];
const clients: EventsClient[] = [];
let storage: Map<string, string>;

const answer: RequestListener = (request, response) => {
  let text = '';
  request.on('data', chunk => (text += chunk));
  request.on('end', () => {
    const {event, events = [event]} = JSON.parse(text);
    requests.push({path: request.url ?? '', headers: request.headers, events});
    const {status = 200, headers, body = {request_id: 'r'}, hangs} = answers.shift() ?? {};
    if (hangs) return;
    response
      .writeHead(status, {...headers, Connection: 'close'})
      .end(typeof body === 'string' ? body : JSON.stringify(body));
  });
};
let server: Server;

beforeAll(() => {
  // The test environment replaces the platform's own fetch by one without a network.
  setHttpTransport(() => (globalThis as unknown as {originalfetch: Transport}).originalfetch);
});
beforeEach(async () => {
  server = createServer(answer);
  await new Promise<void>(resolve => server.listen(0, resolve));
  endpoint = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  requests = [];
  answers = [];
  diagnostics = [];
  storage = new Map();
});
afterEach(async () => {
  server.closeAllConnections();
  server.close();
  await Promise.all(clients.splice(0).map(client => client.shutdown()));
  clockControls.reset();
  appStateControls.reset();
  randomControls.reset();
});

function start(options: Partial<EventsClientOptions> = {}) {
  const store = storage;
  const client = createEventsClient({
    endpoint,
    writeKey: 'key',
    storage: {getItem: key => store.get(key), setItem: (key, text) => void store.set(key, text)},
    onDiagnostic: diagnostic => diagnostics.push(diagnostic),
    ...options,
  });
  clients.push(client);
  return client;
}

/** A client that has fetched its configuration. */
async function startReady(options?: Partial<EventsClientOptions>) {
  const client = start(options);
  await client.flush();
  requests = [];
  diagnostics = [];
  return client;
}

/** The process ends without a word: what is stored is all that remains. */
function kill(client: EventsClient) {
  clients.splice(clients.indexOf(client), 1);
  storage = new Map(storage);
  void client.shutdown();
}

/** Lets the wait pass that the client has just announced. */
async function passWait(client: EventsClient) {
  const wait = Number(/retry in (\d+) ms/.exec(diagnostics.at(-1)?.message ?? '')?.[1]);
  await clockControls.advance(wait + 1);
  await client.flush();
}

const names = (request?: Request) => request?.events.map(event => event.event_name);
const until = async (isTrue: () => boolean) => {
  while (!isTrue()) await new Promise(resolve => setImmediate(resolve));
};

test('sends critical events alone and first, the rest together, with the key and the identity of the install', async () => {
  const client = start({device: {appVersion: '1.2', language: 'en-US'}});
  client.track('early', {count: 2 ** 60, big: 3n, text: 'a'}, {time: 1_714_557_600_000});
  client.setUserId('A');
  client.track('later');
  client.track('sign_up_success', {}, {critical: true});
  await client.flush();

  expect(requests.map(request => [request.path, names(request)])).toEqual([
    ['/v1/event', ['sign_up_success']],
    ['/v1/events', ['early', 'later']],
  ]);
  expect(requests[1]?.headers['x-write-key']).toBe('key');
  const [early, later] = requests[1]?.events ?? [];
  expect(early).toMatchObject({
    client_event_time: '2024-05-01T10:00:00.000Z',
    event_properties: {count: '1152921504606846976', big: '3', text: 'a'},
    event_seq: 1,
    user_id: null,
    app_version: '1.2',
    language: 'en-US',
  });
  expect(early).not.toHaveProperty('critical');
  expect(later).toMatchObject({event_seq: 2, user_id: 'A'});
});

test('asks for the configuration at the start and keeps to it, also after the next start', async () => {
  answers = [{body: {request_id: 'r', config: {version: 2, disabled_events: ['noise']}}}];
  const client = start();
  await client.flush();
  expect(requests.map(names)).toEqual([[]]);
  expect(client.track('noise')).toBeUndefined();
  expect(diagnostics.at(-1)).toMatchObject({code: 'disabled_event', eventName: 'noise'});
  await client.shutdown();

  const next = start();
  next.track('noise');
  next.track('signal');
  await next.flush();
  expect(names(requests.at(-1))).toEqual(['signal']);
});

const html = {headers: {'Content-Type': 'text/html'}, body: '<html>Welcome to the hotel</html>'};
const rejected = (code: string) => ({body: {request_id: 'r', rejected: [{index: 0, code}]}});

test.each<[string, Answer, EventsDiagnostic['code'], number | 'never']>([
  ['a portal that answers 200 with a page', html, 'retrying', 1_500],
  ['a redirect', {status: 302, headers: {Location: '/other'}}, 'retrying', 1_500],
  ['a foreign 404', {status: 404, body: {}}, 'retrying', 1_500],
  ['an overloaded collector', {status: 503, headers: {'Retry-After': '40'}}, 'retrying', 40_000],
  ['one that asks for days', {status: 429, headers: {'Retry-After': '999999'}}, 'retrying', 600_000],
  ['one that asks for nonsense', {status: 503, headers: {'Retry-After': 'soon'}}, 'retrying', 1_000],
  ['an event rejected for now', rejected('overloaded'), 'rejected', 13_500],
  ['an event rejected for good', rejected('bad'), 'rejected', 'never'],
  ["the collector's refusal", {status: 400, body: {request_id: 'r'}}, 'dropped_batch', 'never'],
])('%s: the event comes again when it should', async (_name, answer, code, wait) => {
  const client = await startReady();
  answers = [answer];
  const id = client.track('event');
  randomControls.use(() => 0);
  await client.flush();
  expect(diagnostics.map(diagnostic => diagnostic.code)).toContain(code);

  await clockControls.advance(wait === 'never' ? 3_600_000 : wait - 100);
  await client.flush();
  expect(requests).toHaveLength(1);
  await clockControls.advance(200);
  await client.flush();
  expect(requests.slice(1).map(({events}) => events[0]?.event_id)).toEqual(wait === 'never' ? [] : [id]);
});

test('what is no collector may refuse an event five times, restarts included', async () => {
  let client = await startReady();
  answers = Array<Answer>(9).fill({status: 404, body: 'no such page'});
  client.track('event');
  await client.flush();
  await passWait(client);
  await client.shutdown();
  client = start();
  await client.flush();
  await passWait(client);
  expect(diagnostics.at(-1)?.message).toContain('(try 4 of 5)');
  await passWait(client);
  expect(diagnostics.at(-1)).toMatchObject({code: 'dropped_batch', status: 404, count: 1});
});

test('two refusals of the key end delivery until the next start', async () => {
  const client = await startReady();
  answers = [{status: 401}, {status: 401}];
  client.track('kept');
  await client.flush();
  client.track('kept too');
  await client.flush();
  await clockControls.advance(600_000);
  await client.flush();
  expect(requests).toHaveLength(2);
  expect(diagnostics).toContainEqual(expect.objectContaining({code: 'unauthorized', status: 401}));

  await client.shutdown();
  await start().flush();
  expect(names(requests.at(-1))).toEqual(['kept', 'kept too']);
});

test('a batch that is too large comes again at once in halves', async () => {
  const client = await startReady();
  const tooLarge = {status: 413};
  answers = [tooLarge, tooLarge, tooLarge];
  for (let index = 0; index < 8; index++) client.track(`event ${index}`);
  await client.flush();
  expect(requests.map(({events}) => events.length).slice(0, 4)).toEqual([8, 4, 2, 1]);
  const delivered = requests.slice(3).flatMap(request => names(request) ?? []);
  expect(delivered).toEqual(Array.from({length: 8}, (_, index) => `event ${index}`));
});

test('a collector that hangs is given up after the time limit and gets smaller batches; a pause of the app is forgiven', async () => {
  const client = await startReady();
  answers = [{hangs: true}, {hangs: true}];
  for (let index = 0; index < 8; index++) client.track('event');
  let flushed = client.flush();
  await until(() => requests.length === 1);
  await clockControls.advance(15_000);
  await flushed;
  expect(diagnostics.at(-1)?.message).toMatch(/^no response \(timeout\).*next batches up to 4 events$/);

  await clockControls.advance(2_000);
  flushed = client.flush();
  await until(() => requests.length === 2);
  expect(requests[1]?.events).toHaveLength(4);
  clockControls.set(Date.now() + 3_600_000);
  await clockControls.advance(18_000);
  await flushed;
  expect(diagnostics.at(-1)?.message).toMatch(/^no response \(timeout after a pause\); retry in \d+ ms$/);
});

test('10,000 events without a connection, then a kill: what the queue holds arrives once and in order', async () => {
  const reconnect: (() => void)[] = [];
  const options = {
    maxQueueSize: 300,
    subscribeToReconnect: (run: () => void) => {
      reconnect.push(run);
      return () => undefined;
    },
  };
  const offline = start({...options, endpoint: 'http://127.0.0.1:1'});
  const critical = offline.track('sign_up_success', {}, {critical: true});
  for (let index = 1; index <= 10_000; index++) {
    offline.track('event', {index});
    if (index % 1_000 === 0) await clockControls.advance(1_000);
  }
  await clockControls.advance(1_000);
  kill(offline);

  const online = start(options);
  await online.flush();
  const events = requests.flatMap(request => request.events);
  expect(events[0]?.event_id).toBe(critical);
  expect(events.slice(1).map(event => event.event_properties.index)).toEqual(
    Array.from({length: 299}, (_, index) => 9_702 + index),
  );
  await online.flush();
  expect(requests.flatMap(request => request.events)).toHaveLength(300);
});

test('an event whose answer was lost with the process comes again under its own id', async () => {
  const client = await startReady();
  answers = [{hangs: true}];
  const id = client.track('event');
  void client.flush();
  await until(() => requests.length === 1);
  kill(client);
  await start().flush();
  expect(requests.map(({events}) => events[0]?.event_id)).toEqual([id, id]);
});

test('a connection that is back ends a wait for one', async () => {
  let reconnect = () => undefined as void;
  const client = await startReady({
    subscribeToReconnect: run => {
      reconnect = run;
      return () => undefined;
    },
  });
  answers = [{status: 302}];
  client.track('event');
  await client.flush();
  reconnect();
  await client.flush();
  expect(requests).toHaveLength(2);
});

test('storage that fails costs the memory of the app, not its events', async () => {
  const broken = () => {
    throw new Error('full');
  };
  const client = start({storage: {getItem: () => undefined, setItem: broken}});
  client.track('event');
  await client.flush();
  expect(names(requests[0])).toEqual(['event']);
  expect(diagnostics.map(({message}) => message)).toEqual(
    expect.arrayContaining([
      'write: full',
      'read empty and first write failed; state kept in memory only this session',
    ]),
  );
});

test('a damaged state loses what is damaged, and numbers go on above the rest', async () => {
  const event = {event_id: 'a', event_name: 'kept', event_seq: 41, user_id: ' ', critical: 'yes'};
  storage.set(
    STORAGE_KEY,
    JSON.stringify({install_id: 'short', seq: 7, queue: [event, null, {event_id: 'b'}]}),
  );
  const client = start();
  client.track('new');
  await client.flush();
  const [kept, added] = requests[0]?.events ?? [];
  expect(kept).toMatchObject({event_name: 'kept', user_id: null, event_properties: {}});
  expect(added?.event_seq).toBe(42);
  expect(diagnostics[0]).toMatchObject({message: 'dropped malformed queued events', count: 2});
});

test('five minutes in the background begin a new session', async () => {
  const client = await startReady();
  const leaveFor = async (milliseconds: number) => {
    appStateControls.set('background');
    await client.flush();
    await clockControls.advance(milliseconds);
    appStateControls.set('active');
  };
  client.track('first');
  await leaveFor(299_000);
  client.track('same session');
  await leaveFor(300_000);
  client.track('next session');
  await client.flush();
  const [first, same, next] = requests.flatMap(({events}) => events.map(event => event.session_id));
  expect(same).toBe(first);
  expect(next).toBeGreaterThan(first ?? Infinity);
});

test.each([
  [{time: 'yesterday' as unknown as number}, 'invalid time; using now', true],
  [{}, 'event_properties could not be copied', false],
])('refuses only what it must', async (options, message, isKept) => {
  const client = await startReady();
  const cyclic: Record<string, unknown> = {};
  cyclic.self = cyclic;
  const id = client.track('event', isKept ? {} : cyclic, options);
  expect(id !== undefined).toBe(isKept);
  expect(diagnostics[0]).toMatchObject({code: 'invalid_event', message: expect.stringContaining(message)});
});
