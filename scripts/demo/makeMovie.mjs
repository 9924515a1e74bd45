// Films the movie that the demo's movies play: a journey in wide, slowly moving pictures. Needs ffmpeg.
import {mkdirSync, readFileSync, writeFileSync} from 'node:fs';

import {film, keepFirstFrame, makeSmall} from './filming.mjs';
import {compose, joinSounds} from './music.mjs';
import {openStudio} from './studioServer.mjs';

const SCENE_SECONDS = 10;
const SERIES = 'mv_the_longest_bridge';
/** Place, colours, and who stands in it: her, him, both or nobody. */
const scenes = [
  ['sea', 'dusk', 'both'],
  ['village', 'teal'],
  ['road', 'sand', 'her'],
  ['mountains', 'ice', 'both'],
  ['forest', 'emerald'],
  ['garden', 'rose', 'both'],
  ['city', 'noir', 'her'],
  ['neon', 'neon'],
  ['office', 'gold', 'him'],
  ['mountains', 'midnight'],
  ['chapel', 'violet', 'him'],
  ['desert', 'sand', 'both'],
  ['village', 'halloween'],
  ['palace', 'gold', 'her'],
  ['stage', 'crimson'],
  ['space', 'violet', 'him'],
  ['road', 'midnight'],
  ['mountains', 'dusk'],
  ['sea', 'gold', 'both'],
];

const read = path => JSON.parse(readFileSync(new URL(path, import.meta.url)));
const media = new URL('../../demo/media/', import.meta.url).pathname;
const work = new URL('../../.cache/demo-art/films/', import.meta.url).pathname;
mkdirSync(work, {recursive: true});

const series = read('../../demo/data/series.json').find(({id}) => id === SERIES);
const direction = read('artDirection.json')[SERIES];
const [her, him] = series.cast;
const people = {her: [her], him: [him], both: [her, him]};

const studio = await openStudio({width: 800, height: 600});
const shots = scenes.map(([scene, palette, who], index) => ({
  ...{isStill: true, scene, palette, series, direction, people: people[who]},
  ...{seed: `movie ${index}`, start: index * SCENE_SECONDS, move: index % 2 ? -1 : 1},
}));
await film(studio, shots, SCENE_SECONDS, [960, 540], `${work}movie.mkv`, 12);
await studio.close();

writeFileSync(
  `${work}movie.wav`,
  joinSounds(
    scenes.map(([scene, palette], index) => compose(`movie ${index}`, SCENE_SECONDS, {scene, palette})),
  ),
);
await makeSmall(`${work}movie.mkv`, `${work}movie.wav`, `${media}clips/movie.mp4`, {crf: 34, audio: '32k'});
await keepFirstFrame(`${media}clips/movie.mp4`, 640, `${media}stills/movie.webp`);
