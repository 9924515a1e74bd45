import {buildWeb} from './tasks/buildWeb.mjs';
import {install} from './tasks/install.mjs';

await install();
await buildWeb();
