import {readFileSync} from 'node:fs';
import {fileURLToPath} from 'node:url';

function find(name) {
  const folder = new URL(`../../.cache/${name}/`, import.meta.url);
  const {fileMetadata} = JSON.parse(readFileSync(new URL('metadata.json', folder), 'utf8'));
  return fileURLToPath(new URL(fileMetadata.android.bundle, folder));
}

/** What `npm run test:android` has exported. */
export const bundle = find('android');
export const hostedBundle = find('android-hosted');
