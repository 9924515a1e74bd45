import {readFileSync} from 'node:fs';
import {createServer} from 'node:http';

import {findFreePort} from '../tasks/findFreePort.js';

const headers = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Headers': '*',
  'Access-Control-Expose-Headers': 'ETag',
  'Content-Type': 'application/json',
  ETag: '1',
};
const installation = {
  fid: 'emulated',
  refreshToken: 'emulated',
  authToken: {token: 'emulated', expiresIn: '604800s'},
};

/** Answers for remote configuration, which has no emulator. Resolves with its address. */
export async function startConfiguration() {
  const {parameters} = JSON.parse(readFileSync(new URL('configuration.json', import.meta.url)));
  const entries = Object.fromEntries(
    Object.entries(parameters).map(([name, {defaultValue}]) => [name, defaultValue.value]),
  );
  const server = createServer((request, response) => {
    const body = request.url.includes(':fetch')
      ? {state: 'UPDATE', templateVersion: '1', entries}
      : installation;
    response.writeHead(200, headers).end(JSON.stringify(body));
  });
  const port = await findFreePort();
  server.listen(port, 'localhost');
  return `http://localhost:${port}`;
}
