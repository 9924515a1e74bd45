/*
 * Keeps the app's own files, so that it starts without a network. A version is kept as a whole or not at all; with a
 * network the server's always comes first. Pictures and videos are none of its business.
 */
const PAGE = '/';
const VERSION = 'app ';
const OWN_FILES = /\/(?:_expo\/static\/[\w./@-]+|assets\/[\w./@-]+\.ttf)/g;
/** A network that takes longer for the page is as good as none. */
const PATIENCE_MS = 5_000;
/** A page that dies while it writes can block the cache until the browser starts anew. */
const CACHE_PATIENCE_MS = 2_000;

const findOwnFiles = text => text.match(OWN_FILES) ?? [];

/** The page names its scripts, and these the ones that are loaded later, and the fonts. */
async function keepApp() {
  const page = await fetch(PAGE, {cache: 'no-cache'});
  const scripts = findOwnFiles(await page.clone().text());
  const name = VERSION + scripts.join();
  if (!page.ok || scripts.length === 0 || (await findPage(name))) return;
  const cache = await caches.open(name);
  const files = new Set(scripts);
  // What is found on the way gets its turn as well.
  for (const file of files) {
    const response = await fetch(file);
    if (!response.ok) throw new Error(`${file} is missing`);
    for (const found of findOwnFiles(await response.clone().text())) files.add(found);
    await cache.put(file, response);
  }
  await cache.put(PAGE, page);
  await dropOldVersions();
}

const listVersions = async () => (await caches.keys()).filter(name => name.startsWith(VERSION));

/** Only a whole version has its page. */
const findPage = async name => (await caches.has(name)) && (await caches.open(name)).match(PAGE);

/** A window may still show the one before. */
async function dropOldVersions() {
  for (const name of (await listVersions()).slice(0, -2)) await caches.delete(name);
}

async function openPage(request) {
  const patience = new Promise((_, reject) => setTimeout(reject, PATIENCE_MS));
  const answer = fetch(request);
  try {
    return await Promise.race([answer, patience]);
  } catch {
    for (const name of (await listVersions()).reverse()) {
      const page = await findPage(name);
      if (page) return page;
    }
    return answer;
  }
}

async function openFile(request) {
  const kept = caches.match(request);
  const patience = new Promise(resolve => setTimeout(resolve, CACHE_PATIENCE_MS));
  return (await Promise.race([kept, patience])) ?? fetch(request).catch(() => kept);
}

self.addEventListener('install', () => self.skipWaiting());
self.addEventListener('activate', event => event.waitUntil(self.clients.claim()));
self.addEventListener('message', event => event.waitUntil(keepApp().catch(() => undefined)));
self.addEventListener('fetch', event => {
  const {request} = event;
  const {origin, pathname} = new URL(request.url);
  if (request.method !== 'GET' || origin !== self.location.origin) return;
  if (request.mode === 'navigate') event.respondWith(openPage(request));
  else if (findOwnFiles(pathname).length > 0) event.respondWith(openFile(request));
});
