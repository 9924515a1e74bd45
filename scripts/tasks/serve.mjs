import {createReadStream, existsSync, readFileSync, statSync} from 'node:fs';
import {createServer} from 'node:http';
import {extname, join, normalize} from 'node:path';
import {brotliCompressSync, constants} from 'node:zlib';

const types = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.vtt': 'text/vtt; charset=utf-8',
  '.webp': 'image/webp',
  '.png': 'image/png',
  '.gif': 'image/gif',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.mp4': 'video/mp4',
};
const compressed = new Map();

/** Serves a built web app; resolves with its address. Any path that names no file opens the app. */
export function serve(folder, port = 0) {
  const server = createServer((request, response) => {
    const path = readPath(request.url);
    if (path === undefined) return response.writeHead(400).end();
    const named = join(folder, path);
    const isFile = !path.includes('..') && existsSync(named) && statSync(named).isFile();
    if (!isFile && extname(path)) return response.writeHead(404).end();
    send(isFile ? named : join(folder, 'index.html'), request, response);
  });
  return new Promise((resolve, reject) => {
    server.on('error', reject);
    server.listen(port, 'localhost', () =>
      resolve({address: `http://localhost:${server.address().port}/`, close: () => server.close()}),
    );
  });
}

/** Nothing for an address that is broken. */
function readPath(url) {
  try {
    return normalize(decodeURIComponent(url.replace(/\?.*/, '')));
  } catch {
    return undefined;
  }
}

function send(file, request, response) {
  const {size} = statSync(file);
  const headers = {
    'Content-Type': types[extname(file)] ?? 'application/octet-stream',
    // Built files carry a digest in their names; the page and what keeps it must be asked for anew.
    'Cache-Control': /(index\.html|serviceWorker\.js)$/.test(file)
      ? 'no-cache'
      : 'public, max-age=31536000, immutable',
  };
  const isText = /text|json|javascript|svg|ttf/.test(headers['Content-Type']);
  if (isText && request.headers['accept-encoding']?.includes('br')) {
    const body = compress(file, size);
    response.writeHead(200, {...headers, 'Content-Encoding': 'br', 'Content-Length': body.length});
    return response.end(body);
  }
  const range = /^bytes=(\d*)-(\d*)$/.exec(request.headers.range ?? '');
  if (!range || (!range[1] && !range[2])) {
    response.writeHead(200, {...headers, 'Content-Length': size, 'Accept-Ranges': 'bytes'});
    return stream(file, {}, response);
  }
  const start = range[1] ? Number(range[1]) : Math.max(0, size - Number(range[2]));
  const end = range[1] && range[2] ? Math.min(Number(range[2]), size - 1) : size - 1;
  if (start > end) return response.writeHead(416, {'Content-Range': `bytes */${size}`}).end();
  response.writeHead(206, {
    ...headers,
    'Accept-Ranges': 'bytes',
    'Content-Range': `bytes ${start}-${end}/${size}`,
    'Content-Length': end - start + 1,
  });
  stream(file, {start, end}, response);
}

function stream(file, range, response) {
  const content = createReadStream(file, range);
  // A player that has enough closes the connection; the file must not stay open.
  response.on('close', () => content.destroy());
  content.pipe(response);
}

function compress(file, size) {
  const key = `${file} ${size} ${statSync(file).mtimeMs}`;
  let body = compressed.get(key);
  if (!body) {
    const quality = {[constants.BROTLI_PARAM_QUALITY]: 5};
    compressed.set(key, (body = brotliCompressSync(readFileSync(file), {params: quality})));
  }
  return body;
}
