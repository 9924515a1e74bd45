import {spawn} from 'node:child_process';
import {once} from 'node:events';

import {run} from '../tasks/run.mjs';

const FRAMES_PER_SECOND = 24;
/** Frames that the page draws at a time. */
const BATCH = 12;

/** Draws all shots and hands the frames to ffmpeg as they come, which keeps them almost without loss. */
export async function film(studio, shots, seconds, [width, height], output, rate = FRAMES_PER_SECOND) {
  const encoder = spawn(
    'ffmpeg',
    [
      ...['-y', '-loglevel', 'error', '-f', 'image2pipe', '-c:v', 'mjpeg', '-r', String(rate)],
      ...['-i', '-', '-c:v', 'libx264', '-preset', 'veryfast', '-crf', '14', '-threads', '1', output],
    ],
    {stdio: ['pipe', 'inherit', 'inherit']},
  );
  const count = Math.round(seconds * rate);
  for (const [index, shot] of shots.entries()) {
    await studio.page.evaluate(([s, w, h]) => window.studio.openShot(s, w, h), [shot, width, height]);
    for (let first = 0; first < count; first += BATCH) {
      const times = Array.from({length: Math.min(BATCH, count - first)}, (_, i) => [
        (first + i) / (count - 1),
        index * seconds + (first + i) / rate,
      ]);
      const frames = await studio.page.evaluate(t => window.studio.frames(t, 0.92), times);
      for (const frame of frames)
        if (!encoder.stdin.write(Buffer.from(frame, 'base64'))) await once(encoder.stdin, 'drain');
    }
  }
  encoder.stdin.end();
  await once(encoder, 'exit');
}

/** A film as it is committed, with its sound. `filter` cuts it anew. */
export const makeSmall = (master, sound, output, {crf = 34, audio = '48k', filter = 'null'} = {}) =>
  run('ffmpeg', [
    ...[
      '-nostdin',
      '-y',
      '-loglevel',
      'error',
      '-i',
      master,
      '-i',
      sound,
      '-filter_complex',
      `[0:v]${filter}[v]`,
    ],
    ...['-map', '[v]', '-map', '1:a', '-c:v', 'libx264', '-preset', 'slow', '-crf', String(crf)],
    ...['-pix_fmt', 'yuv420p', '-g', '48', '-c:a', 'aac', '-b:a', audio, '-shortest'],
    ...['-movflags', '+faststart', output],
  ]);

/** The first frame of a clip: what stands in for the clip until it plays must be the same picture. */
export const keepFirstFrame = (clip, width, output) =>
  run('ffmpeg', [
    ...['-nostdin', '-y', '-loglevel', 'error', '-i', clip, '-frames:v', '1'],
    ...['-vf', `scale=${width}:-1`, '-q:v', '72', output],
  ]);
