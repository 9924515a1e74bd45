import {buildWeb} from './tasks/buildWeb.mjs';
import {install} from './tasks/install.mjs';
import {sayFailure} from './tasks/sayFailure.mjs';

await install().then(buildWeb).catch(sayFailure);
