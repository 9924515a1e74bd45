// Films demo/data/films.json into demo/media/clips. Needs ffmpeg. Names limit it to those films; what was filmed
// before is only cut and made small anew.
import {existsSync, mkdirSync, readFileSync, renameSync, writeFileSync} from 'node:fs';

import {film, keepFirstFrame, makeSmall} from './filming.mjs';
import {compose} from './music.mjs';
import {SHOT_SECONDS, shotsFor, soloCut} from './shots.mjs';
import {openStudio} from './studioServer.mjs';

/** Also filmed in landscape. */
const WIDE_FILM = 'odette_tobias';
const SIZES = {tall: [720, 1280], wide: [960, 540]};

const read = path => JSON.parse(readFileSync(new URL(path, import.meta.url)));
const media = new URL('../../demo/media/', import.meta.url).pathname;
const work = new URL('../../.cache/demo-art/films/', import.meta.url).pathname;
mkdirSync(work, {recursive: true});

const names = process.argv.slice(2);
const films = read('../../demo/data/films.json').filter(
  ({name}) => names.length === 0 || names.includes(name),
);
const directions = read('artDirection.json');
const allSeries = read('../../demo/data/series.json');

let studio;
async function makeMaster(row, format, output) {
  studio ??= await openStudio({width: 800, height: 600});
  const series = allSeries.find(({id}) => id === row.series);
  const shots = shotsFor(row, format).map(shot => ({series, direction: directions[series.id], ...shot}));
  await film(studio, shots, SHOT_SECONDS, SIZES[format], `${work}unfinished_${row.name}.mkv`);
  renameSync(`${work}unfinished_${row.name}.mkv`, output);
}

for (const row of films)
  for (const format of row.name === WIDE_FILM ? ['tall', 'wide'] : ['tall']) {
    const ending = format === 'wide' ? '_wide' : '';
    const master = `${work}${row.name}${ending}.mkv`;
    if (!existsSync(master)) await makeMaster(row, format, master);
    for (const cut of ['', '_her', '_him']) {
      const name = `${row.name}${cut}`;
      const sound = `${work}${name}.wav`;
      writeFileSync(sound, compose(name, SHOT_SECONDS * 3, directions[row.series]));
      const clip = `${media}clips/${name}${ending}.mp4`;
      await makeSmall(master, sound, clip, cut ? {filter: soloCut(cut === '_her', SIZES[format])} : {});
      await keepFirstFrame(clip, format === 'wide' ? 640 : 360, `${media}stills/${name}${ending}.webp`);
    }
    console.log(`${row.name}${ending}`);
  }
await studio?.close();
