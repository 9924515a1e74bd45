// Writes the blurred stand-ins of all posters to demo/data/blurHashes.json.
import {encode} from 'blurhash';
import {readdirSync, writeFileSync} from 'node:fs';

import {toolRequire} from './studioServer.mjs';

const sharp = toolRequire('sharp');
const posters = new URL('../../demo/media/posters/', import.meta.url);
const hashes = {};
// Takes names made of letters, digits and underscores only; rosa.webp gets the key posters/rosa.
for (const file of readdirSync(posters).filter(name => /^\w+\.webp$/.test(name))) {
  // The encoder reads four bytes per pixel, hence the added alpha channel: 32 by 48 pixels give
  // 6144 bytes.
  const {data, info} = await sharp(new URL(file, posters).pathname)
    .resize(32, 48)
    .ensureAlpha()
    .raw()
    .toBuffer({resolveWithObject: true});
  hashes[`posters/${file.slice(0, -'.webp'.length)}`] = encode(
    new Uint8ClampedArray(data),
    info.width,
    info.height,
    4,
    5,
  );
}
writeFileSync(new URL('../../data/blurHashes.json', posters), `${JSON.stringify(hashes, null, 1)}\n`);
