// Films the scenes of films.json into demo/media/clips. Needs ffmpeg. Names limit it to those clips.
import {spawn} from 'node:child_process';
import {once} from 'node:events';
import {mkdirSync, readFileSync, writeFileSync} from 'node:fs';

import {compose} from './music.mjs';
import {openStudio} from './studioServer.mjs';

const FRAMES_PER_SECOND = 24;
const SHOT_SECONDS = {1: 8, 2: 5.1, 3: 3.5};
const WIDE = new Set(['mountain_road', 'night_bridge', 'dune_sea']);
const BATCH = 12;

const media = new URL('../../demo/media/', import.meta.url).pathname;
const work = new URL('../../.cache/demo-art/films/', import.meta.url).pathname;
mkdirSync(work, {recursive: true});

const films = JSON.parse(readFileSync(new URL('films.json', import.meta.url)));
const names = process.argv.slice(2);

async function run(command, args) {
  const [code] = await once(spawn(command, args, {stdio: ['ignore', 'inherit', 'inherit']}), 'exit');
  if (code !== 0) throw new Error(`${command} ended with ${code}`);
}

/** Draws all shots and hands the frames to ffmpeg as they come. */
async function film(studio, shots, seconds, [width, height], encoding) {
  const encoder = spawn(
    'ffmpeg',
    ['-y', '-loglevel', 'error', '-f', 'image2pipe', '-c:v', 'mjpeg', '-r', String(FRAMES_PER_SECOND), '-i', '-', ...encoding],
    {stdio: ['pipe', 'inherit', 'inherit']},
  );
  const count = Math.round(seconds * FRAMES_PER_SECOND);
  for (const [index, shot] of shots.entries()) {
    await studio.page.evaluate(([s, w, h]) => window.studio.openShot(s, w, h), [shot, width, height]);
    for (let first = 0; first < count; first += BATCH) {
      const times = Array.from({length: Math.min(BATCH, count - first)}, (_, i) => [
        (first + i) / (count - 1),
        index * seconds + (first + i) / FRAMES_PER_SECOND,
      ]);
      const frames = await studio.page.evaluate(t => window.studio.frames(t, 0.92), times);
      for (const frame of frames) if (!encoder.stdin.write(Buffer.from(frame, 'base64'))) await once(encoder.stdin, 'drain');
    }
  }
  encoder.stdin.end();
  await once(encoder, 'exit');
}

const studio = await openStudio({width: 800, height: 600});
for (const [name, shots] of Object.entries(films)) {
  if (names.length > 0 && !names.includes(name)) continue;
  const seconds = SHOT_SECONDS[shots.length];
  const sound = `${work}${name}.wav`;
  writeFileSync(sound, compose(name, seconds * shots.length));
  await film(studio, shots, seconds, WIDE.has(name) ? [960, 540] : [540, 960], [
    '-i', sound,
    '-c:v', 'libx264', '-preset', 'slow', '-crf', '29', '-pix_fmt', 'yuv420p', '-g', '48',
    '-c:a', 'aac', '-b:a', '64k', '-shortest', '-movflags', '+faststart',
    `${media}clips/${name}.mp4`,
  ]);
  await run('ffmpeg', ['-y', '-loglevel', 'error', '-ss', String(seconds * 1.5), '-i', `${media}clips/${name}.mp4`, '-frames:v', '1', '-vf', WIDE.has(name) ? 'scale=640:-1' : 'scale=360:-1', '-q:v', '72', `${media}stills/${name}.webp`]);
  console.log(name);
}
await studio.close();
