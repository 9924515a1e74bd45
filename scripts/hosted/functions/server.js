// Answers the product's functions, each below the name of the setting that holds its address.
import {createServer} from 'node:http';

import {functions} from './functions.js';

/** Whoever asks for clips names all that they have seen. */
const LONGEST_BODY = 1_000_000;
const anyPage = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Headers': '*, Authorization',
  'Content-Type': 'application/json',
};

async function readBody(request) {
  request.setEncoding('utf8');
  let text = '';
  // Read to its end in any case: the connection serves others after it.
  for await (const part of request) if (text.length <= LONGEST_BODY) text += part;
  if (text.length > LONGEST_BODY) throw new SyntaxError('Too long');
  const body = text ? JSON.parse(text) : {};
  if (typeof body !== 'object' || !body) throw new SyntaxError('Not a record');
  return body;
}

async function answer(request) {
  const {headers, url} = request;
  const name = url.slice(1).replace(/\?.*/, '');
  if (!Object.hasOwn(functions, name)) return {status: 404, body: {error: 'NOT_FOUND'}};
  const token = /^Bearer (.+)$/.exec(headers.authorization ?? '')?.[1];
  try {
    return await functions[name]({headers, token, body: await readBody(request)});
  } catch (error) {
    if (error instanceof SyntaxError) return {status: 400, body: {error: 'INVALID_REQUEST'}};
    console.error(name, error);
    return {status: 500, body: {error: 'INTERNAL'}};
  }
}

const server = createServer(async (request, response) => {
  if (request.method === 'OPTIONS') return response.writeHead(204, anyPage).end();
  const {status = 200, body} = await answer(request);
  response.writeHead(status, anyPage).end(JSON.stringify(body));
});
server.listen(Number(process.env.PORT ?? 8080), () =>
  console.log(`Functions answer on port ${server.address().port}`),
);
