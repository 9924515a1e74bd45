import {decode, isBlurhashValid} from 'blurhash';

const WIDTH = 8;
const HEIGHT = 12;
const HEADER_SIZE = 54;

const pictures = new Map<string, {uri: string}>();

/**
 * A few pixels that the browser smooths as it enlarges them. The picture library draws hashes on a canvas instead, which
 * holds a scrolling list up for a quarter of a second each screen.
 */
export function getBlurHashPicture(blurhash: string) {
  const known = pictures.get(blurhash);
  if (known) return known;
  if (!isBlurhashValid(blurhash).result) return undefined;
  const picture = {uri: `data:image/bmp;base64,${btoa(String.fromCharCode(...createBitmap(blurhash)))}`};
  pictures.set(blurhash, picture);
  return picture;
}

function createBitmap(blurhash: string) {
  const pixels = decode(blurhash, WIDTH, HEIGHT);
  const file = new Uint8Array(HEADER_SIZE + pixels.length);
  const header = new DataView(file.buffer);
  header.setUint16(0, 0x424d); // "BM"
  header.setUint32(2, file.length, true);
  header.setUint32(10, HEADER_SIZE, true);
  header.setUint32(14, 40, true); // what follows of the header
  header.setInt32(18, WIDTH, true);
  header.setInt32(22, -HEIGHT, true); // from the top down
  header.setUint16(26, 1, true);
  header.setUint16(28, 32, true); // bits a pixel
  for (let at = 0; at < pixels.length; at += 4)
    file.set([pixels[at + 2]!, pixels[at + 1]!, pixels[at]!, 255], HEADER_SIZE + at);
  return file;
}
