// Lists what lies in demo/media in demo/media.ts, for the bundler to find.
import {readdirSync, writeFileSync} from 'node:fs';
import {extname} from 'node:path';

const folder = new URL('../../demo/media/', import.meta.url);
/**
 * Looks exactly one folder deep. Sorting keeps the written table the same whatever order the file
 * system lists.
 */
const files = readdirSync(folder, {withFileTypes: true})
  .filter(entry => entry.isDirectory())
  .flatMap(({name}) => readdirSync(new URL(`${name}/`, folder)).map(file => `${name}/${file}`))
  .sort();

/**
 * The file posters/a.webp becomes the key 'posters/a' with a require of './media/posters/a.webp'.
 * As the extension is dropped, two files in a folder must differ in more than that.
 */
const lines = files.map(file => `  '${file.slice(0, -extname(file).length)}': require('./media/${file}'),`);
writeFileSync(
  new URL('../media.ts', folder),
  `/* eslint-disable @typescript-eslint/no-require-imports */
// Written by scripts/demo/writeMediaTable.mjs.

/** The files of demo/media: the bundler gives each a number on Android, its address in the browser. */
export const mediaModules: Partial<Record<string, number | {toString(): string}>> = {
${lines.join('\n')}
};
`,
);
console.log(`${files.length} files`);
