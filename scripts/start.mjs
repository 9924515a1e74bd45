import {buildWeb} from './tasks/buildWeb.mjs';
import {install} from './tasks/install.mjs';
import {sayFailure} from './tasks/sayFailure.mjs';
import {serve} from './tasks/serve.mjs';

async function start() {
  await install();
  await buildWeb();
  const wanted = Number(process.env.PORT ?? 3000);
  const {address} = await serve('dist', wanted).catch(error => {
    if (error.code !== 'EADDRINUSE' || process.env.PORT) throw error;
    return serve('dist');
  });
  console.log(`\nLumvexa runs at ${address}`);
}

await start().catch(sayFailure);
