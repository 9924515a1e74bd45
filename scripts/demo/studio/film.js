// Films short scenes: painted places, people who turn to each other, weather and a moving camera.
import * as THREE from 'three';

import {loadFace} from './lettering.js';
import {alpha, glow, gradient, layer, mix, randomFrom} from './painter.js';
import {lights, studioRenderer} from './photograph.js';
import {dressed, lightFrom, palettes, posterClothes} from './posters.js';
import {scenery} from './scenery.js';

/**
 * Starts and ends gently: 0.25 becomes about 0.16, 0.5 stays 0.5.
 */
const ease = t => t * t * (3 - 2 * t);
/**
 * A list with a single value stands still, as `turn: [-62]` does.
 */
const blend = ([from, to = from], t) => from + (to - from) * ease(t);

const average = values => values.reduce((sum, value) => sum + value, 0) / values.length;

/**
 * The gaze is shared among head and two neck joints, so 30 degrees bend each by 10; the nod
 * belongs to the head alone.
 */
const turns = (gaze, nod) => ({head: [nod, gaze / 3, 0], neck02: [0, gaze / 3, 0], neck01: [0, gaze / 3, 0]});

const closedEyes = {
  'expression/units/caucasian/eye-left-closure': 1,
  'expression/units/caucasian/eye-right-closure': 1,
};
const openMouth = {'expression/units/caucasian/mouth-open': 0.32};

/** Closed for a blink every few seconds. */
function blinking(seconds, phase) {
  // Time within the current cycle, which lasts 2.3 seconds plus the phase. The lids close until
  // 0.09 and are open again at 0.18; at 0.045 they are half shut.
  const since = (seconds + phase * 2.7) % (2.3 + phase);
  return Math.max(0, 1 - Math.abs(since - 0.09) / 0.09);
}

/** Syllables, with a pause for breath. */
const speaking = (seconds, phase) =>
  Math.sin(seconds * 1.7 + phase * 5) > -0.3
    ? Math.abs(Math.sin(seconds * 8.6 + phase * 3)) * (0.6 + 0.4 * Math.sin(seconds * 5.3))
    : 0;

/** A person who moves from one posture to another, blinks and may speak; `isAlone` who looks at the viewer. */
async function actor({who, wardrobe, mood, clothes, isAlone, speaks, ...person}) {
  // Seeded by the person and their movements, so filming the shot again gives the same blinks.
  const random = randomFrom(`${who} ${JSON.stringify(person)}`);
  const phase = random();
  const [gaze, gazeTo = gaze] = person.gaze ?? [0];
  const [nod, nodTo = nod] = person.nod ?? [0];
  const [turn, turnTo = turn] = person.turn;
  const pose = person.pose ?? 'standing02';
  // The postures differ only in turns, gaze and shapes. Their points must correspond one to one,
  // because the offsets below compare them by index.
  const posed = posture => dressed(who, {wardrobe, mood, clothes, pose, isFilmed: !window.soft, ...posture});
  const atFirst = {turns: turns(gaze, nod), watching: isAlone ? turn : undefined};
  // This figure is the one shown; the others are built only to be measured against it.
  const first = await posed(atFirst);
  const last = await posed({turns: turns(gazeTo, nodTo), watching: isAlone ? turnTo : undefined});
  // Blink and speech keep the first posture, so that their offsets hold the lids or the mouth and
  // not the turn of the head as well.
  const blink = await posed({...atFirst, shapes: closedEyes});
  const speech = speaks && (await posed({...atFirst, shapes: openMouth}));
  const arrays = (one, index) =>
    ['position', 'normal'].map(name => one.children[index].geometry.attributes[name].array);
  /** Where and how far another posture moves the points; most stay. */
  const offsets = (from, to) => {
    // Index and distance alternate in one flat list: a value at index 7 that goes from 1 to 1.2
    // adds 7 and 0.2.
    const moved = [];
    for (let i = 0; i < from.length; i++) {
      const by = to[i] - from[i];
      if (Math.abs(by) > 0.0005) moved.push(i, by);
    }
    return Float32Array.from(moved);
  };
  const parts = first.children.flatMap((part, index) => {
    const others = [last, blink, speech].map(one => one && arrays(one, index));
    return ['position', 'normal'].map((name, k) => {
      const attribute = part.geometry.attributes[name];
      // A copy, because the attribute's own array is overwritten on every frame.
      const from = attribute.array.slice();
      const [toLast, toBlink, toSpeech] = others.map(other => (other ? offsets(from, other[k]) : []));
      return {attribute, from, toLast, toBlink, toSpeech};
    });
  });
  const [x, z = 0] = person.at;
  first.position.set(x, 0, z);
  first.userData.act = (t, seconds) => {
    first.rotation.y = THREE.MathUtils.degToRad(blend(person.turn, t));
    // The head sets off after the body and arrives earlier: it moves from about t = 0.16 to t =
    // 0.78, while the body turns throughout the shot.
    const share = ease(Math.max(0, Math.min(1, t * 1.6 - 0.25)));
    const add = (array, moved, by) => {
      if (by) for (let i = 0; i < moved.length; i += 2) array[moved[i]] += moved[i + 1] * by;
    };
    for (const {attribute, from, toLast, toBlink, toSpeech} of parts) {
      // Back to the first posture before adding; otherwise the offsets would pile up from frame to
      // frame.
      attribute.array.set(from);
      add(attribute.array, toLast, share);
      add(attribute.array, toBlink, blinking(seconds, phase));
      add(attribute.array, toSpeech, speaking(seconds, phase));
      // Without this three.js would keep showing the points it uploaded before.
      attribute.needsUpdate = true;
    }
  };
  return first;
}

/** Each speck keeps its path; only time moves it. */
function weather(kind, p, width, height) {
  const random = randomFrom(kind);
  // A kind without an entry yields no specks, so nothing falls.
  const counts = {rain: 190, snow: 170, embers: 80, petals: 34, dust: 60};
  // Place across, place down, size and phase, each from 0 to 1.
  const specks = Array.from({length: counts[kind]}, () => [random(), random(), random(), random()]);
  const styles = {
    rain: (g, x, y, size) => {
      g.strokeStyle = alpha('#dfeaff', 0.1 + size * 0.25);
      g.lineWidth = width * 0.0012 * (1 + size);
      g.beginPath();
      g.moveTo(x, y);
      g.lineTo(x - height * 0.008, y + height * 0.05 * (0.5 + size));
      g.stroke();
    },
    round: (g, x, y, size, color) => {
      g.fillStyle = alpha(color, 0.3 + size * 0.5);
      g.beginPath();
      // 7 is a little more than a full turn, which closes the circle.
      g.arc(x, y, width * 0.0045 * (0.3 + size), 0, 7);
      g.fill();
    },
    petals: (g, x, y, size, color, turn) => {
      g.fillStyle = alpha(color, 0.7);
      g.beginPath();
      g.ellipse(x, y, width * 0.014 * (0.4 + size), width * 0.006 * (0.4 + size), turn, 0, 7);
      g.fill();
    },
  };
  // Picture heights per second before the speck's size is counted in; negative ones rise.
  const speed = {rain: 1.5, snow: 0.12, embers: -0.14, petals: 0.1, dust: -0.02}[kind];
  const color = {snow: '#ffffff', embers: p.light, petals: p.accent, dust: p.light}[kind];
  return (g, seconds) => {
    g.save();
    g.globalCompositeOperation = kind === 'petals' ? 'source-over' : 'screen';
    for (const [x, y, size, phase] of specks) {
      const sway = kind === 'rain' ? 0 : Math.sin(seconds * (0.5 + phase) + phase * 9) * 0.03;
      // The second remainder keeps rising specks in range: 0.1 - 0.3 gives -0.2, which becomes
      // 0.8.
      const at = (((y + seconds * speed * (0.6 + size * 0.8)) % 1) + 1) % 1;
      const draw = kind === 'rain' ? styles.rain : kind === 'petals' ? styles.petals : styles.round;
      // Stretched to 5% beyond both edges, so that specks wrap around out of sight.
      draw(g, (x + sway) * width, (at * 1.1 - 0.05) * height, size, color, phase * 6 + seconds);
    }
    g.restore();
  };
}

/** A shot names its series' row and art direction: the film plays where the poster does, in the same clothes. */
export async function prepareShot({series, direction, ...shot}, width, height) {
  const {palette, scene: place, wardrobe, mood, air = 'dust'} = direction;
  const p = palettes[palette];
  // Shots of one series with the same `place` get the same random numbers.
  const random = randomFrom(`${series.id} ${shot.place ?? ''}`);
  const backdrop = layer(width * 1.25, height * 1.25);
  // Canvas text doesn't wait for fonts, so both have to be there before the place is painted.
  await Promise.all([loadFace('monoton'), loadFace('pacifico')]);
  // `source` tells where the light is, as shares of width and height; it guides the lamps on the
  // people and the glow.
  const source = scenery[place](backdrop, random, p);
  // Places are shown brighter than painted, as on the posters.
  backdrop.filter = 'brightness(1.28) saturate(1.12)';
  backdrop.drawImage(backdrop.canvas, 0, 0);
  const scene = new THREE.Scene();
  lights(scene, {...lightFrom(p, source, mood), rim: 1.5});
  const people = new THREE.Group();
  const clothes = posterClothes(series, direction);
  const isAlone = shot.people.length === 1;
  for (const person of shot.people)
    people.add(await actor({wardrobe, mood, clothes: clothes[person.who], isAlone, ...person}));
  // Without people this is NaN, which does no harm as it is read only where there are some.
  const eyeLevel = average(people.children.map(({userData}) => userData.head.y));
  scene.add(people);
  // Half of these 16 degrees reappears in the distance below; change both together.
  const camera = new THREE.PerspectiveCamera(16, width / height, 1, 500);
  const fall = weather(air, p, width, height);
  const g = layer(width, height);
  const soft = layer(width / 4, height / 4);

  const crowd = layer(width, height);
  let frame = 0;
  let drawnSpan = 1;
  // The frame counter and the last picture of the people live on between calls, so frames have to
  // be requested in order.
  return (t, seconds) => {
    const zoom = blend(shot.zoom ?? [1, 1.1], t);
    const pan = blend(shot.pan ?? [0, 0], t);
    // At zoom 1 this leaves 6% to spare on each side, just what a pan of 1 or -1 uses up.
    const w = width * 1.12 * zoom;
    const h = height * 1.12 * zoom;
    g.drawImage(backdrop.canvas, (width - w) / 2 - pan * width * 0.06, (height - h) * 0.45, w, h);
    const flicker =
      0.2 +
      0.05 * Math.sin(seconds * 7) * Math.sin(seconds * 3.1) +
      (shot.storm && Math.sin(seconds * 2.3) > 0.93 ? 0.6 * Math.abs(Math.sin(seconds * 40)) : 0);
    g.save();
    g.globalCompositeOperation = 'screen';
    glow(g, width * source[0], height * source[1], Math.max(width, height) * 0.55, p.light, flicker);
    g.restore();

    if (people.children.length) {
      for (const person of people.children) person.userData.act(t, seconds);
      people.rotation.y = THREE.MathUtils.degToRad(blend(shot.waltz ?? [0, 0], t));
      const span = blend(shot.span, t);
      // Far enough away for `span` units to fill the height: a span of 9 needs about 32.
      const distance = span / 2 / Math.tan(THREE.MathUtils.degToRad(8));
      const sideways = pan * span * 0.08 + (shot.x ?? 0);
      const y = eyeLevel - span * shot.below;
      // The camera shifts further than the point it looks at, which lets near and far people slide
      // against each other.
      camera.position.set(sideways + pan * 1.2, y, distance);
      camera.lookAt(sideways, y, 0);
      // People are drawn on every second frame; in between their last picture follows the camera.
      if (frame % 2 === 0) {
        const target = studioRenderer(width, height);
        target.shadowMap.autoUpdate = false;
        // Shadows are renewed on every 24th frame only, starting with the first.
        target.shadowMap.needsUpdate = frame % 24 === 0;
        target.render(scene, camera);
        crowd.clearRect(0, 0, crowd.canvas.width, crowd.canvas.height);
        crowd.drawImage(target.domElement, 0, 0);
        drawnSpan = span;
      }
      frame++;
      // If the span has shrunk from 10 to 9.9 since the last drawing, the old picture is enlarged
      // by 1%.
      const scale = drawnSpan / span;
      g.drawImage(
        crowd.canvas,
        (width * (1 - scale)) / 2,
        (height * (1 - scale)) / 2,
        width * scale,
        height * scale,
      );
    }
    // Falls in front of the people, and before the bloom, so that it shines too.
    fall(g, seconds);

    // Raising contrast and lowering brightness leaves mainly the lights to bloom. The small canvas
    // makes the blur cheap.
    soft.filter = `contrast(1.5) brightness(0.8) blur(${width / 130}px)`;
    soft.drawImage(g.canvas, 0, 0, soft.canvas.width, soft.canvas.height);
    g.save();
    g.globalCompositeOperation = 'screen';
    g.globalAlpha = 0.4;
    g.drawImage(soft.canvas, 0, 0, width, height);
    // Back to normal drawing, or the dark edges would be faint and, on `screen`, brighten the
    // picture.
    g.globalAlpha = 1;
    g.globalCompositeOperation = 'source-over';
    const dark = mix(p.top, '#000000', 0.5);
    g.fillStyle = gradient(
      g,
      [0, 0],
      [0, height],
      [
        [0, alpha(dark, 0.5)],
        [0.2, alpha(dark, 0)],
        [0.66, alpha(dark, 0)],
        [1, alpha(dark, 0.75)],
      ],
    );
    g.fillRect(0, 0, width, height);
    g.restore();
    // The same canvas every time: take its picture before the next call.
    return g.canvas;
  };
}
