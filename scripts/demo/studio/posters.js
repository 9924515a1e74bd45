import {cast} from './cast.js';
import {drawTitle, loadFace, setTitle, titleHeight} from './lettering.js';
import {alpha, between, bokeh, glow, gradient, layer, mist, mix, randomFrom} from './painter.js';
import {createPerson} from './people.js';
import {photograph} from './photograph.js';
import {scenery} from './scenery.js';

/** Sky from top to horizon, the place's light, and a second colour against it. */
export const palettes = {
  gold: {top: '#0d0a14', mid: '#3a2230', low: '#a8653a', light: '#ffc46b', accent: '#ff8a5c', finish: 'gold'},
  crimson: {
    top: '#120409',
    mid: '#4a0a1a',
    low: '#a81e2c',
    light: '#ff6a4d',
    accent: '#ff2d46',
    finish: 'white',
  },
  blood: {
    top: '#0a0408',
    mid: '#2c0a16',
    low: '#7a1420',
    light: '#ff5a4a',
    accent: '#ff2020',
    finish: 'blood',
  },
  ice: {top: '#06101f', mid: '#123a5e', low: '#5fa3c9', light: '#c9f0ff', accent: '#7ad7ff', finish: 'ice'},
  midnight: {
    top: '#050818',
    mid: '#14204c',
    low: '#3f5aa8',
    light: '#a9c4ff',
    accent: '#ffb25a',
    finish: 'silver',
  },
  violet: {
    top: '#0d0620',
    mid: '#3a1765',
    low: '#9a4bb8',
    light: '#f0a8ff',
    accent: '#6ad0ff',
    finish: 'violet',
  },
  teal: {
    top: '#03141a',
    mid: '#0b4650',
    low: '#3fa79c',
    light: '#ffd99a',
    accent: '#ff9f6a',
    finish: 'white',
  },
  rose: {top: '#2a0f24', mid: '#8a3558', low: '#f08a86', light: '#ffd2b0', accent: '#ff7aa8', finish: 'rose'},
  sunny: {
    top: '#1f5f8a',
    mid: '#6ab4c9',
    low: '#ffd9a0',
    light: '#fff0c0',
    accent: '#ff8f5a',
    finish: 'white',
  },
  emerald: {
    top: '#04140d',
    mid: '#0d4a35',
    low: '#4f9a5c',
    light: '#d8f7a0',
    accent: '#9affc0',
    finish: 'lime',
  },
  dusk: {top: '#141033', mid: '#643a78', low: '#ff8a6a', light: '#ffcf8f', accent: '#ff6f91', finish: 'gold'},
  noir: {
    top: '#07080b',
    mid: '#23272f',
    low: '#6a727f',
    light: '#dfe6ee',
    accent: '#ff3b3b',
    finish: 'silver',
  },
  neon: {
    top: '#08041a',
    mid: '#2a0a4c',
    low: '#7a2aff',
    light: '#ff3ea8',
    accent: '#2ae6ff',
    finish: 'white',
    neon: '#ff3ea8',
  },
  halloween: {
    top: '#0b0614',
    mid: '#33134a',
    low: '#a84a1e',
    light: '#ff9a3c',
    accent: '#b6ff4a',
    finish: 'gold',
  },
  sand: {
    top: '#2a1410',
    mid: '#a8522a',
    low: '#f0a85a',
    light: '#ffe2a8',
    accent: '#5ac8d8',
    finish: 'white',
  },
};

const dyed =
  (name, roughness = 0.8) =>
  color => [{name, color, roughness, dyed: true}];
const clothes = {
  suit: [{name: 'male_elegantsuit01'}],
  shirt: [{name: 'male_casualsuit01'}],
  stripes: [{name: 'male_casualsuit03'}],
  jacket: [{name: 'male_casualsuit05'}],
  uniform: dyed('Coat'),
  ball: dyed('F_Dress_03'),
  black: dyed('F_Dress_01', 0.5)('#1c1620'),
  lace: dyed('F_Dress_01', 0.5),
  halter: dyed('F_Dress_04', 0.4),
  dress: dyed('F_Dress_02', 0.6),
  coat: dyed('Coat'),
  office: [{name: 'female_elegantsuit01'}],
};

const wardrobes = {
  elegant: [
    () => clothes.suit,
    (p, r) =>
      [clothes.lace(p.accent), clothes.lace('#b0182c'), clothes.black, clothes.halter('#e9e2f0')][
        Math.floor(r() * 4)
      ],
  ],
  office: [() => clothes.suit, (p, r) => (r() < 0.6 ? clothes.office : clothes.coat('#8a6f58'))],
  royal: [
    (p, r) => clothes.uniform(['#26345a', '#7a1a24', '#20242c', '#e8e0d0'][Math.floor(r() * 4)]),
    (p, r) => clothes.ball(['#a81e3c', '#ffffff', '#3a5ac0', '#2f8a6a'][Math.floor(r() * 4)]),
  ],
  casual: [
    (p, r) => [clothes.shirt, clothes.stripes, clothes.jacket][Math.floor(r() * 3)],
    (p, r) =>
      [
        clothes.dress(p.accent),
        clothes.dress(mix(p.light, p.accent, 0.4)),
        clothes.coat(mix(p.accent, '#40303c', 0.45)),
      ][Math.floor(r() * 3)],
  ],
  dark: [
    (p, r) => (r() < 0.5 ? clothes.suit : clothes.uniform('#1c1c24')),
    (p, r) => [clothes.black, clothes.lace('#6a0a1a'), clothes.halter('#7a0d1e')][Math.floor(r() * 3)],
  ],
  wild: [
    (p, r) => (r() < 0.5 ? clothes.jacket : clothes.shirt),
    (p, r) => (r() < 0.5 ? clothes.coat('#8a6a52') : clothes.dress('#5a3a30')),
  ],
};

const smile = {'expression/units/caucasian/mouth-corner-puller': 0.55};
const serious = {
  'expression/units/caucasian/eye-left-slit': 0.2,
  'expression/units/caucasian/eye-right-slit': 0.2,
  'expression/units/caucasian/mouth-corner-puller': 0.12,
};

export function lightFrom(p, [x], mood) {
  const warm = mix(p.light, '#ffffff', 0.45);
  return {
    key: mix(warm, '#ffffff', mood === 'bright' ? 0.6 : 0.35),
    fill: mix(p.mid, p.light, 0.5),
    rimLeft: x < 0.5 ? p.light : p.accent,
    rimRight: x < 0.5 ? p.accent : p.light,
    side: x < 0.5 ? -1 : 1,
    isDramatic: mood !== 'bright',
  };
}

export const outfit = (wardrobe, sex, p, random) => wardrobes[wardrobe][sex === 'male' ? 0 : 1](p, random);

async function dressed(slug, {wardrobe, mood, pose, turns}, p, random) {
  const actor = cast[slug];
  return createPerson({
    ...actor,
    clothes: outfit(wardrobe, actor.sex, p, random),
    pose,
    turns,
    crown: wardrobe === 'royal',
    shapes: {...actor.shapes, ...(mood === 'bright' ? smile : serious)},
  });
}

/** Where people stand: slug index, frame, size and place as shares of the picture, turn and turn of the head. */
const layouts = {
  duo: [
    {who: 1, frame: 'waist', size: 0.86, x: 0.67, y: 0.1, turn: -28, gaze: -22, nod: 5, pose: 'standing04'},
    {who: 0, frame: 'waist', size: 0.8, x: 0.34, y: 0.22, turn: 34, gaze: -14, pose: 'standing02'},
  ],
  duoLeft: [
    {who: 1, frame: 'waist', size: 0.86, x: 0.33, y: 0.1, turn: 30, gaze: 16, nod: 6, pose: 'standing02'},
    {who: 0, frame: 'waist', size: 0.8, x: 0.67, y: 0.22, turn: -40, gaze: -10, pose: 'standing04'},
  ],
  backs: [
    {who: 1, frame: 'waist', size: 0.84, x: 0.69, y: 0.13, turn: 62, gaze: -22, pose: 'standing02'},
    {who: 0, frame: 'waist', size: 0.8, x: 0.33, y: 0.2, turn: -62, gaze: 26, pose: 'standing04'},
  ],
  facing: [
    {who: 1, frame: 'bust', size: 0.8, x: 0.72, y: 0.1, turn: -72, gaze: 4, pose: 'standing02'},
    {who: 0, frame: 'bust', size: 0.74, x: 0.27, y: 0.19, turn: 72, gaze: -4, pose: 'standing02'},
  ],
  soloWoman: [{who: 0, frame: 'waist', size: 0.94, x: 0.5, y: 0.09, turn: 46, gaze: -18, pose: 'standing02'}],
  soloMan: [{who: 1, frame: 'waist', size: 0.94, x: 0.5, y: 0.08, turn: -44, gaze: 12, pose: 'standing04'}],
  closeWoman: [{who: 0, frame: 'bust', size: 0.98, x: 0.5, y: 0.06, turn: 58, gaze: -20, pose: 'standing02'}],
  thinking: [
    {who: 0, frame: 'waist', size: 0.95, x: 0.5, y: 0.08, turn: -12, gaze: 6, pose: 'Harvey_FashionCloseup2'},
  ],
  shrug: [
    {who: 1, frame: 'waist', size: 0.82, x: 0.7, y: 0.13, turn: -20, gaze: 20, pose: 'akimbo01'},
    {who: 0, frame: 'waist', size: 0.8, x: 0.33, y: 0.2, turn: 16, gaze: -12, pose: 'standing02'},
  ],
  giant: [
    {
      who: 1,
      frame: 'face',
      size: 0.78,
      x: 0.55,
      y: -0.02,
      turn: -24,
      gaze: 4,
      pose: 'standing02',
      ghost: true,
    },
    {who: 0, frame: 'full', size: 0.52, x: 0.4, y: 0.32, turn: 14, gaze: 0, pose: 'standing02'},
  ],
  giantWoman: [
    {
      who: 0,
      frame: 'face',
      size: 0.78,
      x: 0.46,
      y: -0.02,
      turn: 26,
      gaze: -6,
      pose: 'standing02',
      ghost: true,
    },
    {who: 1, frame: 'full', size: 0.54, x: 0.62, y: 0.3, turn: 168, gaze: 0, pose: 'standing04'},
  ],
  away: [
    {who: 0, frame: 'full', size: 0.6, x: 0.38, y: 0.25, turn: 172, gaze: 0, pose: 'standing02'},
    {who: 1, frame: 'full', size: 0.64, x: 0.61, y: 0.22, turn: 188, gaze: 0, pose: 'standing04'},
  ],
};

function weather(g, random, kind, p) {
  const {width: w, height: h} = g.canvas;
  g.save();
  g.globalCompositeOperation = 'screen';
  const specks = {
    snow: [240, '#ffffff', 0.004],
    embers: [120, p.light, 0.003],
    petals: [46, p.accent, 0.009],
    dust: [90, p.light, 0.0025],
  }[kind];
  if (kind === 'rain') {
    g.strokeStyle = alpha('#dfeaff', 0.22);
    for (let i = 0; i < 260; i++) {
      const x = random() * w;
      const y = random() * h;
      const length = h * between(random, 0.02, 0.07);
      g.lineWidth = w * between(random, 0.0008, 0.0028);
      g.beginPath();
      g.moveTo(x, y);
      g.lineTo(x - length * 0.16, y + length);
      g.stroke();
    }
  } else if (specks)
    for (let i = 0; i < specks[0]; i++) {
      const size = specks[2] * w * between(random, 0.4, 2.4);
      g.fillStyle = alpha(specks[1], between(random, 0.25, 0.95));
      g.beginPath();
      g.ellipse(random() * w, random() * h, size, size * (kind === 'petals' ? 0.5 : 1), random() * 3, 0, 7);
      g.fill();
    }
  g.restore();
}

/** Lets the bright parts shine over their edges, as a lens does. */
function bloom(g) {
  const {width, height} = g.canvas;
  const soft = layer(width / 4, height / 4);
  soft.filter = `contrast(1.5) brightness(0.85) blur(${width / 130}px)`;
  soft.drawImage(g.canvas, 0, 0, soft.canvas.width, soft.canvas.height);
  g.save();
  g.globalCompositeOperation = 'screen';
  g.globalAlpha = 0.42;
  g.imageSmoothingQuality = 'high';
  g.drawImage(soft.canvas, 0, 0, width, height);
  g.restore();
}

/** The picture without lettering. */
export async function paintScene(series, direction, width, height, zoom = 1) {
  const {scene, palette, layout, wardrobe, air = 'dust', mood = 'dark'} = direction;
  const p = palettes[palette];
  const random = randomFrom(series.id);
  const g = layer(width, height);
  await Promise.all([loadFace('monoton'), loadFace('pacifico')]);
  let source = scenery[scene](g, random, p);
  // Half of the pictures are mirrored, but for those with signs; places get brighter than painted.
  const isMirrored = scene !== 'neon' && randomFrom(`${series.id} side`)() < 0.5;
  const painted = layer(width, height);
  painted.drawImage(g.canvas, 0, 0);
  g.save();
  if (isMirrored) {
    g.translate(width, 0);
    g.scale(-1, 1);
    source = [1 - source[0], source[1]];
  }
  g.filter = 'brightness(1.28) saturate(1.12)';
  g.drawImage(painted.canvas, 0, 0);
  g.restore();

  for (const planned of layouts[layout]) {
    const place = isMirrored
      ? {...planned, x: 1 - planned.x, turn: -planned.turn, gaze: -planned.gaze}
      : planned;
    const slug = series.cast[Math.min(place.who, series.cast.length - 1)];
    const head = place.gaze / 3;
    const person = await dressed(
      slug,
      {
        wardrobe,
        mood,
        pose: place.pose,
        turns: {head: [place.nod ?? 0, head, 0], neck02: [0, head, 0], neck01: [0, head, 0]},
      },
      p,
      random,
    );
    const tall = height * place.size * zoom * 1.1;
    const wide = tall * (place.frame === 'full' ? 0.75 : 1.15);
    const picture = photograph(person, {
      width: wide,
      height: tall,
      frame: place.frame,
      turn: place.turn,
      light: lightFrom(p, source, mood),
    });
    const x = width * place.x - wide / 2;
    const y = height * place.y;
    g.save();
    if (place.ghost) {
      const faded = layer(wide, tall);
      faded.drawImage(picture, 0, 0);
      faded.globalCompositeOperation = 'destination-in';
      faded.fillStyle = gradient(
        faded,
        [0, tall * 0.35],
        [0, tall * 0.92],
        [
          [0, '#000000'],
          [1, '#00000000'],
        ],
      );
      faded.fillRect(0, 0, wide, tall);
      g.globalAlpha = 0.92;
      g.drawImage(faded.canvas, x, y);
    } else {
      glow(g, width * place.x, y + tall * 0.3, tall * 0.55, p.light, 0.22);
      // A soft dark edge parts the person from what is behind.
      g.filter = `drop-shadow(0 0 ${width * 0.02}px ${alpha(p.top, 0.8)})`;
      g.drawImage(picture, x, y);
    }
    g.restore();
  }

  mist(g, random, height * 0.68, height * 0.95, mix(p.mid, p.light, 0.35), 0.45);
  weather(g, random, air, p);
  g.save();
  g.globalCompositeOperation = 'screen';
  glow(g, width * source[0], height * source[1], width * 0.7, p.light, 0.22);
  g.globalCompositeOperation = 'soft-light';
  g.fillStyle = gradient(
    g,
    [0, 0],
    [width, height],
    [
      [0, alpha(p.light, 0.3)],
      [1, alpha(p.mid, 0.35)],
    ],
  );
  g.fillRect(0, 0, width, height);
  g.restore();
  bloom(g);
  const edge = g.createRadialGradient(
    width / 2,
    height * 0.42,
    height * 0.3,
    width / 2,
    height * 0.5,
    height * 0.78,
  );
  edge.addColorStop(0, alpha(p.top, 0));
  edge.addColorStop(1, alpha(mix(p.top, '#000000', 0.4), 0.6));
  g.fillStyle = edge;
  g.fillRect(0, 0, width, height);
  return g;
}

function credits(g, series, y, p) {
  const {width} = g.canvas;
  const names = series.cast
    .filter(slug => slug !== 'unnamed_extra')
    .slice(0, 2)
    .map(slug => slug.replace('_', ' ').toUpperCase());
  g.save();
  g.textAlign = 'center';
  g.font = `${width * 0.021}px "marcellus"`;
  g.letterSpacing = `${width * 0.0065}px`;
  g.fillStyle = alpha(mix(p.light, '#ffffff', 0.7), 0.85);
  g.fillText(series.marks?.includes('creator') ? 'KELVORAN STUDIOS' : names.join('   ·   '), width / 2, y);
  g.restore();
}

/** Puts the title on a finished picture. */
export async function letter(picture, series, direction, name = series.texts.en[0]) {
  const {palette, face, finish} = direction;
  const p = palettes[palette];
  const {width, height} = picture.canvas;
  await Promise.all([loadFace(face), loadFace('marcellus')]);
  const g = layer(width, height);
  g.drawImage(picture.canvas, 0, 0);
  const isSquare = width === height;
  const title = setTitle(name, face, width * (isSquare ? 0.8 : 0.84), height * (isSquare ? 0.34 : 0.27));
  const bottom = height * (isSquare ? 0.94 : 0.915);
  const top = bottom - titleHeight(title);
  const dark = mix(p.top, '#000000', 0.55);
  g.fillStyle = gradient(
    g,
    [0, top - height * 0.2],
    [0, height],
    [
      [0, alpha(dark, 0)],
      [0.42, alpha(dark, 0.72)],
      [1, alpha(dark, 0.98)],
    ],
  );
  g.fillRect(0, top - height * 0.2, width, height);
  drawTitle(g, title, face, width / 2, top, finish ?? p.finish, p.neon);
  if (!isSquare) credits(g, series, height * 0.958, p);
  return g;
}

export async function logo(series, direction, width, name = series.texts.en[0]) {
  const {palette, face, finish} = direction;
  await loadFace(face);
  const title = setTitle(name, face, width * 0.92, width * 0.55);
  const g = layer(width, titleHeight(title) + width * 0.08);
  drawTitle(
    g,
    title,
    face,
    width / 2,
    width * 0.04,
    finish ?? palettes[palette].finish,
    palettes[palette].neon,
  );
  return g;
}

export async function portrait(slug, size) {
  const random = randomFrom(slug);
  const names = ['teal', 'dusk', 'gold', 'midnight', 'rose', 'emerald', 'violet'];
  const p = palettes[names[Math.floor(random() * names.length)]];
  const g = layer(size, size);
  g.fillStyle = gradient(
    g,
    [0, 0],
    [size, size],
    [
      [0, p.mid],
      [1, p.top],
    ],
  );
  g.fillRect(0, 0, size, size);
  glow(g, size * 0.5, size * 0.4, size * 0.7, p.light, 0.5);
  bokeh(g, random, [p.light, p.accent], 14, 0, size, size * 0.06);
  const person = await dressed(
    slug,
    {wardrobe: 'casual', mood: 'bright', pose: 'standing02', turns: {head: [0, -8, 0], neck01: [0, -8, 0]}},
    p,
    random,
  );
  g.drawImage(
    photograph(person, {
      width: size,
      height: size,
      frame: 'face',
      turn: 22,
      light: lightFrom(p, [0.2], 'bright'),
    }),
    0,
    size * 0.03,
  );
  return g;
}
