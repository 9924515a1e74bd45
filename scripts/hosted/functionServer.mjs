import {createServer} from 'node:http';

/** By the settings that name their addresses: what the app can't do without. The others aren't there. */
const functions = {
  SERVER_TIME_ENDPOINT: () => ({timestamp: Date.now()}),
  COUNTRY_DETECTION_ENDPOINT: () => ({country: 'de', region: 'by'}),
  LEGAL_DOCS_MANIFEST_URL: () => ({baseUrl: '', docs: {}}),
  LINK_PROVIDER_ENDPOINT: () => ({type: 'LINK'}),
};

const headers = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Headers': '*, Authorization',
  'Content-Type': 'application/json',
};

/** Answers the product's own functions; resolves with the address below which they are. */
export const startFunctionServer = () =>
  new Promise((resolve, reject) => {
    const server = createServer((request, response) => {
      const answer = functions[request.url.slice(1).replace(/\?.*/, '')];
      if (request.method === 'OPTIONS') response.writeHead(204, headers).end();
      else if (answer) response.writeHead(200, headers).end(JSON.stringify(answer()));
      else response.writeHead(404, headers).end('{"error":"NOT_FOUND"}');
    });
    server.on('error', reject);
    server.listen(0, '127.0.0.1', () => resolve(`http://127.0.0.1:${server.address().port}`));
  });
