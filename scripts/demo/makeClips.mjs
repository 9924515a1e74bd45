// Films the scenes of films.json into demo/media/clips. Needs ffmpeg. Names limit it to those clips.
import {mkdirSync, readFileSync, renameSync, writeFileSync} from 'node:fs';

import {film, keepFirstFrame} from './filming.mjs';
import {compose} from './music.mjs';
import {openStudio} from './studioServer.mjs';

const SHOT_SECONDS = {2: 5.25, 3: 3.5};
const WIDE = new Set(['mountain_road', 'night_bridge', 'dune_sea']);

const media = new URL('../../demo/media/', import.meta.url).pathname;
const work = new URL('../../.cache/demo-art/films/', import.meta.url).pathname;
mkdirSync(work, {recursive: true});

const films = JSON.parse(readFileSync(new URL('films.json', import.meta.url)));
const names = process.argv.slice(2);

const studio = await openStudio({width: 800, height: 600});
for (const [name, shots] of Object.entries(films)) {
  if (names.length > 0 && !names.includes(name)) continue;
  const seconds = SHOT_SECONDS[shots.length];
  const sound = `${work}${name}.wav`;
  writeFileSync(sound, compose(name, seconds * shots.length));
  await film(studio, shots, seconds, WIDE.has(name) ? [960, 540] : [540, 960], [
    '-i',
    sound,
    '-c:v',
    'libx264',
    '-preset',
    'slower',
    '-crf',
    '32',
    '-pix_fmt',
    'yuv420p',
    '-g',
    '24',
    '-c:a',
    'aac',
    '-b:a',
    '64k',
    '-shortest',
    '-movflags',
    '+faststart',
    `${work}${name}.mp4`,
  ]);
  renameSync(`${work}${name}.mp4`, `${media}clips/${name}.mp4`);
  await keepFirstFrame(
    `${media}clips/${name}.mp4`,
    WIDE.has(name) ? 640 : 360,
    `${media}stills/${name}.webp`,
  );
  console.log(name);
}
await studio.close();
