import {serve} from './tasks/serve.mjs';

const {address} = await serve('dist', Number(process.argv[2] ?? 0));
console.log(address);
