import {buildWeb} from './tasks/buildWeb.mjs';
import {install} from './tasks/install.mjs';
import {run} from './tasks/run.mjs';

await install();
await Promise.all([run('npm', ['run', '--silent', 'typecheck']), run('npm', ['run', '--silent', 'lint'])]);
await run('npm', ['run', '--silent', 'test:unit']);
await buildWeb();
await run('npm', ['run', '--silent', 'test:browser']);
