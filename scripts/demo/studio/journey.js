// Wide pictures that the camera slowly moves over, each dissolving into the next: a long film that stays small.
import {photograph} from './photograph.js';
import {glow, layer, randomFrom} from './painter.js';
import {dressed, lightFrom, palettes, posterClothes} from './posters.js';
import {scenery} from './scenery.js';

const DISSOLVE_SECONDS = 1.2;
/** How much larger the picture is than what the camera sees of it. */
const MARGIN = 1.2;
/**
 * Canvas of the still prepared last. Stills have to be prepared in the order of the film.
 */
let before;

/** People seen from behind, as small as the place lets them be. */
async function addPeople(g, source, {series, direction, people}) {
  const {palette, wardrobe, mood} = direction;
  const clothes = posterClothes(series, direction);
  const {width, height} = g.canvas;
  for (const [index, who] of people.entries()) {
    const turns = {head: [0, index === 0 ? 8 : -8, 0]};
    const person = await dressed(who, {
      wardrobe,
      mood,
      clothes: clothes[who],
      isWhole: true,
      pose: 'standing02',
      turns,
    });
    // Starting at 0.42 of the height and 0.62 tall, the picture ends at 1.04, just below the edge.
    const tall = height * 0.62;
    const picture = photograph(person, {
      width: tall * 0.6,
      height: tall,
      frame: 'full',
      turn: index === 0 ? 172 : 186,
      light: lightFrom(palettes[palette], source, mood),
    });
    const x = width * (people.length === 1 ? 0.38 : 0.34 + index * 0.1);
    g.drawImage(picture, x - tall * 0.3, height * 0.42);
  }
}

export async function prepareStill(shot, width, height) {
  const p = palettes[shot.palette];
  const g = layer(width * MARGIN, height * MARGIN);
  const source = scenery[shot.scene](g, randomFrom(shot.seed), p);
  g.filter = 'brightness(1.28) saturate(1.12)';
  g.drawImage(g.canvas, 0, 0);
  // People are added after the brightening, which would otherwise change them too.
  g.filter = 'none';
  if (shot.people) await addPeople(g, source, shot);
  g.globalCompositeOperation = 'screen';
  glow(g, g.canvas.width * source[0], g.canvas.height * source[1], height * 0.8, p.light, 0.2);

  const frame = layer(width, height);
  frame.imageSmoothingQuality = 'high';
  const last = before;
  before = frame.canvas;
  // Copied now, for good: the previous still must have been drawn to its end before this one is
  // prepared. The first has nothing to dissolve from.
  const lastPicture = last && layer(width, height);
  lastPicture?.drawImage(last, 0, 0);
  const {move = 1} = shot;
  return (t, seconds) => {
    // A positive `move` goes nearer, others draw back. The largest size, 1.14 * 1.04 = 1.19, stays
    // within MARGIN, so the picture isn't blown up.
    const scale = move > 0 ? 1 + t * 0.14 : 1.14 - t * 0.14;
    const [w, h] = [width * scale * 1.04, height * scale * 1.04];
    // The dissolve below leaves it lower.
    frame.globalAlpha = 1;
    frame.drawImage(g.canvas, (width - w) * (0.5 + move * (t - 0.5) * 0.6), (height - h) * 0.55, w, h);
    // `seconds` and `shot.start` count on the same clock. After 0.6 seconds the previous still is
    // at one half.
    const rest = 1 - (seconds - shot.start) / DISSOLVE_SECONDS;
    if (lastPicture && rest > 0) {
      frame.globalAlpha = Math.min(1, rest);
      frame.drawImage(lastPicture.canvas, 0, 0);
    }
    return frame.canvas;
  };
}
