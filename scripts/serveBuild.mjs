import {buildForTests} from './tasks/buildWeb.mjs';
import {serve} from './tasks/serve.mjs';

const {address} = await serve(await buildForTests(), Number(process.argv[2] ?? 0));
console.log(address);
