// Films the surveillance camera of "Midnight on Orchard Street" and writes series, episode, quality and
// language into the picture, so that a switch can be seen. Needs ffmpeg.
import {mkdirSync, writeFileSync} from 'node:fs';

import {run} from '../tasks/run.mjs';
import {film, keepFirstFrame} from './filming.mjs';
import {compose} from './music.mjs';
import {openStudio} from './studioServer.mjs';

const SECONDS = 10;
/** Width, height and how coarsely the picture is kept. */
const qualities = {
  '1080p': [1080, 1920, 38],
  '720p': [720, 1280, 36],
  '540p': [540, 960, 34],
  '480p': [480, 854, 34],
};
const languages = {en: ['ENGLISH', 'EPISODE', 'CAMERA'], es: ['ESPAÑOL', 'EPISODIO', 'CÁMARA']};
const media = new URL('../../demo/media/', import.meta.url).pathname;
const work = new URL('../../.cache/demo-art/films/', import.meta.url).pathname;
mkdirSync(work, {recursive: true});

const woman = {who: 'vesna_ilicova', at: [0, 0]};
const shots = [
  {span: [20, 19], y: 1.5, people: [{...woman, turn: [170, 120], gaze: [0, -40]}]},
  {span: [13, 12.4], y: 4.5, people: [{...woman, turn: [60, 10], gaze: [0, 0], nod: [20, -16]}]},
  {span: [7.6, 6.6], y: 6.4, people: [{...woman, turn: [0], nod: [24, -8]}]},
].map(shot => ({scene: 'city', palette: 'noir', air: 'rain', wardrobe: 'wild', ...shot}));

const studio = await openStudio({width: 800, height: 600});
const label = async (file, options) =>
  writeFileSync(
    file,
    Buffer.from(await studio.page.evaluate(o => window.studio.label(o), options), 'base64'),
  );

for (const [index, shot] of shots.entries()) {
  const episode = index + 1;
  const sound = `${work}camera.wav`;
  writeFileSync(sound, compose(`camera_${episode}`, SECONDS));
  const encode = async (base, [width, height, crf], options, output) => {
    await label(`${work}label.png`, {...options, size: [width, height], episode});
    await run('ffmpeg', [
      ...['-nostdin', '-y', '-loglevel', 'error', '-i', base, '-i', `${work}label.png`, '-i', sound],
      ...[
        '-filter_complex',
        `[0:v]fps=12,scale=${width}:${height},hue=s=0.15[v];[v][1:v]overlay=format=auto`,
      ],
      ...['-c:v', 'libx264', '-preset', 'medium', '-crf', String(crf), '-pix_fmt', 'yuv420p', '-g', '12'],
      ...['-c:a', 'aac', '-b:a', '48k', '-map', '2:a', '-shortest', '-movflags', '+faststart', output],
    ]);
  };
  for (const [name, size] of [
    ['tall', [540, 960]],
    ['wide', [960, 540]],
  ])
    await film(studio, [shot], SECONDS, size, `${work}${name}.mp4`);
  for (const [language, words] of Object.entries(languages))
    for (const [quality, size] of Object.entries(qualities))
      await encode(
        `${work}tall.mp4`,
        size,
        {words, quality},
        `${media}clips/camera_e${episode}_${language}_${quality}.mp4`,
      );
  await encode(
    `${work}wide.mp4`,
    [960, 540, 34],
    {words: languages.en, quality: '540p'},
    `${media}clips/camera_e${episode}_wide.mp4`,
  );
  for (const [copy, width] of [
    ['en_720p', 360],
    ['es_720p', 360],
    ['wide', 640],
  ])
    await keepFirstFrame(
      `${media}clips/camera_e${episode}_${copy}.mp4`,
      width,
      `${media}stills/camera_e${episode}_${copy.split('_')[0]}.webp`,
    );
  console.log(`episode ${episode}`);
}
await studio.close();
