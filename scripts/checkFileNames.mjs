// Where a system ignores the case of file names, `./posterBadges` would find `PosterBadges.tsx`.
import {readdirSync} from 'node:fs';
import {join} from 'node:path';

const modules = new Map();
for (const file of readdirSync('src', {recursive: true, withFileTypes: true})) {
  if (!file.isFile()) continue;
  const module = join(file.parentPath, file.name.replace(/(\.(web|android|test|d))?\.\w+$/, ''));
  const key = module.toLowerCase();
  modules.set(key, (modules.get(key) ?? new Set()).add(module));
}

const clashes = [...modules.values()].filter(names => names.size > 1);
for (const names of clashes) console.error(`Differ only in their capitals: ${[...names].join(', ')}`);
process.exitCode = clashes.length ? 1 : 0;
