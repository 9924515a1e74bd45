import {readFileSync} from 'node:fs';
import {fileURLToPath} from 'node:url';

/** What `exportAndroid` has made under this name. */
export function findBundle(name) {
  const folder = new URL(`../../.cache/${name}/`, import.meta.url);
  const {fileMetadata} = JSON.parse(readFileSync(new URL('metadata.json', folder), 'utf8'));
  return fileURLToPath(new URL(fileMetadata.android.bundle, folder));
}
