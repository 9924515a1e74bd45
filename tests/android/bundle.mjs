import {readFileSync} from 'node:fs';
import {fileURLToPath} from 'node:url';

const folder = new URL('../../.cache/android/', import.meta.url);
const {fileMetadata} = JSON.parse(readFileSync(new URL('metadata.json', folder), 'utf8'));

/** What .ci/run has exported. */
export const bundle = fileURLToPath(new URL(fileMetadata.android.bundle, folder));
