import {execFile} from 'node:child_process';
import {createRequire} from 'node:module';
import {devNull} from 'node:os';
import {test} from 'node:test';
import {promisify} from 'node:util';

import {findBundle} from './bundle.mjs';

const compilers = {linux: 'linux64-bin/hermesc', darwin: 'osx-bin/hermesc', win32: 'win64-bin/hermesc.exe'};

test('Hermes takes the code', () => {
  const compiler = createRequire(import.meta.url).resolve(
    `hermes-compiler/hermesc/${compilers[process.platform]}`,
  );
  const compile = file => promisify(execFile)(compiler, ['-emit-binary', '-O', '-w', '-out', devNull, file]);
  return Promise.all(['android', 'android-hosted'].map(name => compile(findBundle(name))));
});
