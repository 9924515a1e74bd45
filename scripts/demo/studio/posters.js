/*
 * Composes posters, covers, title logos and portraits, and hands the pictures back as canvas
 * contexts. paintScene first has the scenery painted, which also tells where the light comes from,
 * then sets the dressed and photographed people of the layout into it from back to front, and
 * finally lays mist, weather and light over them. letter puts the title on a copy of that picture
 * afterwards. Random numbers for a series come from one generator seeded with its id, so the order
 * of use matters: scenery, clothes, mist, weather. posterClothes repeats the first two steps to
 * arrive at the same outfits.
 */
import {Color} from 'three';

import {cast} from './cast.js';
import {drawTitle, loadFace, setTitle, titleHeight} from './lettering.js';
import {alpha, between, bokeh, glow, gradient, layer, mist, mix, randomFrom} from './painter.js';
import {createPerson} from './people.js';
import {headIn, photograph} from './photograph.js';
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

/**
 * Takes the garment first and the colour later, and returns a list, so that outfits of several
 * garments can be joined by spreading.
 */
const dyed =
  (name, roughness = 0.8) =>
  color => [{name, color, roughness, dyed: true}];
/**
 * Suits aren't dyed: the numbers multiply the red, green and blue of the cloth's own picture.
 * Those above 1 brighten it, so (1.1, 1.4, 2.3) shifts a suit towards blue.
 */
const suit = (...tint) => [{name: 'male_elegantsuit01', color: new Color(...tint)}];
/**
 * Some entries are finished lists of garments and others functions that still need a colour;
 * `suits` is a list of finished outfits to choose from.
 */
const clothes = {
  suits: [suit(1, 1, 1), suit(1.1, 1.4, 2.3), suit(1.9, 1.9, 2), suit(1.9, 1.1, 1.2)],
  shirt: dyed('male_casualsuit01'),
  stripes: [{name: 'male_casualsuit03'}],
  jacket: [{name: 'male_casualsuit05'}],
  uniform: color => [...dyed('Coat')(color), ...dyed('Tightjeans')('#2a2c38')],
  ball: dyed('F_Dress_03'),
  black: dyed('F_Dress_01', 0.5)('#1c1620'),
  lace: dyed('F_Dress_01', 0.5),
  dress: dyed('F_Dress_02', 0.6),
  cocktail: dyed('Cocktaildress', 0.5),
  bare: dyed('TubeDress', 0.5),
  coat: dyed('Coat'),
  office: [{name: 'female_elegantsuit01'}],
};

/**
 * Put on just for pictures of the whole body, see dressed.
 */
const shoes = {male: [{name: 'shoes04'}], female: [{name: 'shoes03'}]};

/**
 * Takes exactly one random number, whatever the length of the list.
 */
const one = (random, choices) => choices[Math.floor(random() * choices.length)];

/**
 * Each wardrobe holds a chooser for men and then one for women, called with the palette and the
 * generator. Changing how many numbers a chooser takes changes everything drawn after it.
 */
const wardrobes = {
  elegant: [
    (p, r) => one(r, clothes.suits),
    (p, r) =>
      one(r, [
        clothes.lace(p.accent),
        clothes.lace('#b0182c'),
        clothes.black,
        clothes.bare('#a01838'),
        clothes.cocktail('#2a5a8c'),
        clothes.dress('#0f6a55'),
      ]),
  ],
  office: [
    (p, r) => one(r, [...clothes.suits, clothes.shirt('#dfe6f2')]),
    (p, r) => one(r, [clothes.office, clothes.coat('#8a6f58'), clothes.cocktail('#4a3a6a')]),
  ],
  royal: [
    (p, r) => clothes.uniform(one(r, ['#26345a', '#7a1a24', '#20242c', '#e8e0d0'])),
    (p, r) =>
      one(r, [clothes.ball, clothes.lace, clothes.bare])(
        one(r, ['#a81e3c', '#f4eee4', '#3a5ac0', '#2f8a6a']),
      ),
  ],
  casual: [
    (p, r) =>
      one(r, [
        clothes.shirt('#e6e2da'),
        clothes.shirt(mix(p.accent, '#203040', 0.5)),
        clothes.shirt('#2c3a4c'),
        clothes.stripes,
        clothes.jacket,
      ]),
    (p, r) =>
      one(r, [
        clothes.dress('#b82a52'),
        clothes.dress('#e0a52c'),
        clothes.coat(mix(p.accent, '#40303c', 0.45)),
        clothes.bare('#f2ece4'),
        clothes.lace('#35508a'),
      ]),
  ],
  dark: [
    (p, r) => one(r, [clothes.suits[0], clothes.suits[3], clothes.uniform('#1c1c24')]),
    (p, r) => one(r, [clothes.black, clothes.lace('#6a0a1a'), clothes.cocktail('#301838')]),
  ],
  wild: [
    (p, r) => one(r, [clothes.jacket, clothes.shirt('#5a4636'), clothes.uniform('#3c3a34')]),
    (p, r) => one(r, [clothes.coat('#8a6a52'), clothes.dress('#5a3a30'), clothes.coat('#4a5a6a')]),
  ],
};

/**
 * Sets the same amount for the left and the right shape; the star in the name stands for the side.
 */
const both = (name, amount) =>
  Object.fromEntries(
    ['left', 'right'].map(side => [`expression/units/caucasian/${name.replace('*', side)}`, amount]),
  );
const smile = {
  'expression/units/caucasian/mouth-corner-puller': 0.7,
  ...both('eyebrows-*-inner-up', 0.6),
};
/**
 * Amounts by which createPerson moves the face towards each shape. dressed uses this set for all
 * moods but 'bright'.
 */
const serious = {
  'eyebrows/eyebrows-angle-up': 0.35,
  'mouth/mouth-angles-up': 0.3,
  'expression/units/caucasian/mouth-corner-puller': 0.15,
};

/**
 * The light's place counts by its share of the width. At 0.2 the main light comes from the left,
 * the left rim gets the palette's light and the right rim its accent; from 0.5 on the sides are
 * swapped.
 */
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

/**
 * Clothes follow the sex in the cast: index 0 for men, 1 for everybody else.
 */
const outfit = (slug, {wardrobe, palette}, random) =>
  wardrobes[wardrobe][cast[slug].sex === 'male' ? 0 : 1](palettes[palette], random);

/**
 * Later entries win: the posture goes over the cast's own settings, and hair, clothes, crown and
 * shapes are set last. Shapes in turn go from the actor's own over the mood's to those of the
 * caller.
 */
export async function dressed(slug, {wardrobe, mood, clothes, isWhole, shapes, ...posture}) {
  const actor = cast[slug];
  return createPerson({
    ...actor,
    ...posture,
    hair: {...actor.hair, name: actor.styles?.[wardrobe] ?? actor.hair.name},
    clothes: [...clothes, ...(isWhole ? shoes[actor.sex] : [])],
    crown: wardrobe === 'royal',
    shapes: {...actor.shapes, ...(mood === 'bright' ? smile : serious), ...shapes},
  });
}

/**
 * x is the middle of the person and y the upper edge of their picture, both as shares of the
 * poster; size gives the height before paintScene enlarges it by a tenth. Turn and gaze are in
 * degrees, and a gaze of the opposite sign brings the head back towards the viewer.
 */
const stand = (who, frame, [x, y, size], turn, gaze, pose = 'standing02', more = {}) => ({
  who,
  frame,
  x,
  y,
  size,
  turn,
  gaze,
  pose,
  ...more,
});
/**
 * Ghosts are large faces that fade out downwards; they get no glow behind them and no dark edge.
 */
const ghost = {isGhost: true};
/** People who look at each other or into the distance, not at the viewer. */
const absent = {isAbsent: true};

/** Where people stand: number in the cast, frame, place and size, turn of body and head, pose. Back to front. */
const layouts = {
  duo: [
    stand(1, 'waist', [0.67, 0.1, 0.86], -28, 6, 'standing04', {nod: 5}),
    stand(0, 'waist', [0.34, 0.22, 0.8], 34, -20),
  ],
  duoLeft: [
    stand(1, 'waist', [0.33, 0.1, 0.86], 30, -10, 'standing02', {nod: 6}),
    stand(0, 'waist', [0.67, 0.22, 0.8], -40, 24, 'standing04'),
  ],
  backs: [
    stand(1, 'waist', [0.69, 0.13, 0.84], 62, -36),
    stand(0, 'waist', [0.33, 0.2, 0.8], -62, 36, 'standing04'),
  ],
  facing: [
    stand(1, 'bust', [0.74, 0.08, 0.85], -66, 0, 'standing02', absent),
    stand(0, 'bust', [0.26, 0.16, 0.78], 66, 0, 'standing02', absent),
  ],
  almost: [
    stand(1, 'bust', [0.69, -0.01, 0.94], -60, -6, 'standing02', {...absent, nod: 8}),
    stand(0, 'bust', [0.33, 0.09, 0.86], 60, 8, 'standing02', {...absent, nod: -8}),
  ],
  waltz: [
    stand(1, 'waist', [0.62, 0.1, 0.88], -56, 12, 'standing04'),
    stand(0, 'waist', [0.4, 0.2, 0.82], 72, -44),
  ],
  shoulder: [
    stand(0, 'waist', [0.63, 0.12, 0.86], -14, 4, 'akimbo01'),
    stand(1, 'bust', [0.08, 0.05, 0.98], 142, 10, 'standing02', absent),
  ],
  shoulderMan: [
    stand(1, 'waist', [0.4, 0.08, 0.92], 16, -6, 'standing04'),
    stand(0, 'bust', [0.93, 0.16, 0.9], -142, -10, 'standing02', absent),
  ],
  trio: [
    stand(2, 'waist', [0.19, 0.14, 0.8], 36, -18),
    stand(1, 'waist', [0.81, 0.12, 0.82], -36, 18, 'standing04'),
    stand(0, 'waist', [0.5, 0.2, 0.86], 8, -4, 'akimbo01'),
  ],
  soloWoman: [stand(0, 'waist', [0.5, 0.09, 0.94], 40, -26)],
  soloMan: [stand(1, 'waist', [0.5, 0.08, 0.94], -40, 22, 'standing04')],
  closeWoman: [stand(0, 'bust', [0.5, 0.06, 0.98], 50, -30)],
  closeMan: [stand(1, 'bust', [0.48, 0.05, 0.98], -46, 28)],
  faceWoman: [stand(0, 'close', [0.54, 0.02, 0.98], -20, 6)],
  faceMan: [stand(1, 'close', [0.46, 0.01, 0.98], 24, -8)],
  proud: [stand(0, 'waist', [0.5, 0.1, 0.95], -18, 8, 'akimbo01')],
  proudMan: [stand(1, 'waist', [0.5, 0.08, 0.95], 18, -8, 'akimbo01')],
  glamour: [stand(0, 'waist', [0.5, 0.1, 0.95], 24, -12, 'Harvey_StandingFashion1')],
  thinking: [stand(0, 'waist', [0.5, 0.08, 0.95], -12, 6, 'Harvey_FashionCloseup2')],
  fighter: [stand(0, 'waist', [0.5, 0.1, 0.95], 10, 0, 'Harvey_Fightpose2')],
  shrug: [
    stand(1, 'waist', [0.7, 0.13, 0.82], -20, 8, 'akimbo01'),
    stand(0, 'waist', [0.33, 0.2, 0.8], 16, -8),
  ],
  puzzled: [
    stand(1, 'waist', [0.56, 0.1, 0.84], -8, 2, 'Harvey_IDunno'),
    stand(0, 'waist', [0.3, 0.24, 0.8], 24, -14, 'Harvey_FashionCloseup2'),
  ],
  walking: [
    stand(1, 'full', [0.67, 0.1, 0.92], -24, 10, 'standing04'),
    stand(0, 'full', [0.34, 0.14, 0.9], 20, -12, 'standing01'),
  ],
  twoFaces: [
    stand(1, 'face', [0.68, -0.04, 0.66], 38, -10, 'standing02', ghost),
    stand(0, 'face', [0.34, 0.14, 0.66], -38, 10, 'standing02', ghost),
  ],
  giant: [
    stand(1, 'face', [0.55, -0.02, 0.78], -24, 4, 'standing02', ghost),
    stand(0, 'full', [0.2, 0.34, 0.5], 14, 0),
  ],
  giantWoman: [
    stand(0, 'face', [0.46, -0.02, 0.78], 26, -6, 'standing02', ghost),
    stand(1, 'full', [0.79, 0.33, 0.5], 168, 0, 'standing04', absent),
  ],
  away: [
    stand(0, 'full', [0.38, 0.25, 0.6], 172, 0, 'standing02', absent),
    stand(1, 'full', [0.61, 0.22, 0.64], 188, 0, 'standing04', absent),
  ],
};

function weather(g, random, kind, p) {
  const {width: w, height: h} = g.canvas;
  g.save();
  g.globalCompositeOperation = 'screen';
  // Number, colour and size as a share of the width. Rain is drawn on its own below, and a kind
  // that isn't listed draws nothing.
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
      // Drops fall to the left, by 16 sideways for each 100 down.
      g.lineTo(x - length * 0.16, y + length);
      g.stroke();
    }
  } else if (specks)
    for (let i = 0; i < specks[0]; i++) {
      // Snow on a poster 900 wide has a base of 3.6, so flakes measure from about 1.4 to 8.6 in
      // radius.
      const size = specks[2] * w * between(random, 0.4, 2.4);
      g.fillStyle = alpha(specks[1], between(random, 0.25, 0.95));
      g.beginPath();
      // The end angle of 7 is more than a full turn, so the ellipse closes. Petals are half as
      // thick as they are long, while other specks are round.
      g.ellipse(random() * w, random() * h, size, size * (kind === 'petals' ? 0.5 : 1), random() * 3, 0, 7);
      g.fill();
    }
  g.restore();
}

/** Clears a layer where it would veil the faces [x, y, radius]. */
function spare(g, faces, scale = 1) {
  g.save();
  // Erases where the glow is opaque, whatever its colour. Two rounds deepen the hole: at a quarter
  // of the radius 45 % is left after the first and about 20 % after the second. The scale converts
  // faces measured on the poster to a smaller layer.
  g.globalCompositeOperation = 'destination-out';
  for (const [x, y, radius] of faces)
    for (let i = 0; i < 2; i++) glow(g, x * scale, y * scale, radius * 1.8 * scale, '#000000');
  g.restore();
}

/** Lets the bright parts shine over their edges, as a lens does. */
function bloom(g, faces) {
  const {width, height} = g.canvas;
  // Works at a quarter of the size, which the blur hides; the faces are scaled by the same 0.25
  // below.
  const soft = layer(width / 4, height / 4);
  soft.filter = `contrast(1.5) brightness(0.85) blur(${width / 130}px)`;
  soft.drawImage(g.canvas, 0, 0, soft.canvas.width, soft.canvas.height);
  // With the filter still on, the holes for the faces would be blurred as well.
  soft.filter = 'none';
  spare(soft, faces, 0.25);
  g.save();
  g.globalCompositeOperation = 'screen';
  // Screened over the picture, the blurred copy can brighten it but not darken it.
  g.globalAlpha = 0.42;
  g.imageSmoothingQuality = 'high';
  g.drawImage(soft.canvas, 0, 0, width, height);
  g.restore();
}

const WIDTH = 900;
const HEIGHT = 1350;

/**
 * A layout may ask for more people than the series has; the last of the cast then steps in. With
 * two in the cast, person 2 becomes person 1.
 */
const castOf = (series, {who}) => series.cast[Math.min(who, series.cast.length - 1)];

/** What everybody wears on the poster, and the leads who aren't on it. */
function chooseClothes(series, direction, random) {
  const clothes = {};
  const people = [
    ...layouts[direction.layout].map(place => castOf(series, place)),
    ...series.cast.slice(0, 2),
  ];
  // Somebody who comes up twice keeps the first outfit, and since ??= then skips the call, no
  // random numbers are taken for it. The layout's order comes first, so reordering its people can
  // change their clothes.
  for (const slug of people) clothes[slug] ??= outfit(slug, direction, random);
  return clothes;
}

/** The same clothes for other pictures of the series. */
export function posterClothes(series, direction) {
  // Must match paintScene up to the choice of clothes: the same seed, canvas size, scene and
  // palette.
  const random = randomFrom(series.id);
  // The place takes its random numbers first.
  scenery[direction.scene](layer(WIDTH, HEIGHT), random, palettes[direction.palette]);
  return chooseClothes(series, direction, random);
}

/** How large people are, as the share that a tenth of a body has of the picture's height. */
const COVER_SCALE = 0.07;
const CROWNED_SCALE = 0.06;
/** From the middle of a face up to the top of a crown. */
const ABOVE_FACE = 3.2;

/**
 * The poster's people as a page wants them that has a header above and texts below: their heads side by side in
 * the band between.
 */
function coverPlaces({layout, wardrobe}) {
  const scale = wardrobe === 'royal' ? CROWNED_SCALE : COVER_SCALE;
  // Covers show just the two leads, even where the layout has more people.
  const people = layouts[layout].filter(({who}) => who < 2);
  const isPair = people.length > 1;
  // Whoever stands further left in the layout also gets the left place on the cover.
  const order = people.map(({x}) => x).sort((one, other) => one - other);
  return people.map(place => {
    // The upper edge of the person's picture, chosen so that the face ends up at 0.35 or 0.33 of
    // the height. With a scale of 0.07 the first is 0.35 - 3.2 * 0.07 = 0.126.
    const y = (place.who === 0 ? 0.35 : 0.33) - ABOVE_FACE * scale;
    // How much of the body fits between that edge and the bottom of the poster: (1 - 0.126) /
    // 0.07, about 12.5 units.
    const span = (1 - y) / scale;
    const x = isPair ? (place.x === order[0] ? 0.31 : 0.69) : 0.5;
    // Puts the middle of the head 3.2 units below the upper edge: headIn turns this into 0.5 -
    // below / span = 3.2 / span.
    const frame = [span, span / 2 - ABOVE_FACE];
    // paintScene multiplies the size by 1.1, so dividing here makes the picture end exactly at the
    // bottom. Faces that the layout treats as ghosts become solid.
    return {...place, frame, x, y, size: (1 - y) / 1.1, isGhost: false};
  });
}

/** The picture without lettering; `isCover` leaves room for a header and texts. */
export async function paintScene(series, direction, isCover = false) {
  const [width, height] = [WIDTH, HEIGHT];
  const {scene, palette, layout, wardrobe, air = 'dust', mood = 'dark'} = direction;
  const p = palettes[palette];
  // Scenery, clothes, mist and weather take from this generator in turn. The choice of mirroring
  // below has one of its own, so it doesn't shift that sequence, which posterClothes relies on.
  const random = randomFrom(series.id);
  const g = layer(width, height);
  // Text on a canvas doesn't wait for its font, so both faces are loaded before the scenery is
  // painted.
  await Promise.all([loadFace('monoton'), loadFace('pacifico')]);
  // The scenery paints and returns its light's place as shares of width and height, which later
  // steers the lamps and the glow.
  let source = scenery[scene](g, random, p);
  // Half of the pictures are mirrored, but for those with signs; places get brighter than painted.
  const isMirrored = scene !== 'neon' && randomFrom(`${series.id} side`)() < 0.5;
  // A copy to read from, since the picture is painted over itself.
  const painted = layer(width, height);
  painted.drawImage(g.canvas, 0, 0);
  g.save();
  if (isMirrored) {
    g.translate(width, 0);
    g.scale(-1, 1);
    // The light moves along with the mirrored scenery, or people would be lit from the wrong side.
    source = [1 - source[0], source[1]];
  }
  g.filter = 'brightness(1.28) saturate(1.12)';
  g.drawImage(painted.canvas, 0, 0);
  g.restore();

  // In a mirrored picture people change sides and turn the other way: x 0.67 with a turn of -28
  // becomes 0.33 with 28. A nod stays as it is.
  const places = (isCover ? coverPlaces(direction) : layouts[layout]).map(place =>
    isMirrored ? {...place, x: 1 - place.x, turn: -place.turn, gaze: -place.gaze} : place,
  );
  const tallness = ({size}) => height * size * 1.1;
  // These glows come before all the people, so that none of them shines over somebody painted
  // earlier.
  for (const place of places.filter(({isGhost}) => !isGhost)) {
    const tall = tallness(place);
    glow(g, width * place.x, height * place.y + tall * 0.3, tall * 0.55, p.light, 0.22);
  }
  // Has to stay between the scenery and the mist, the place in the random sequence that
  // posterClothes expects.
  const clothes = chooseClothes(series, direction, random);
  const faces = [];
  // One after another, as later people cover earlier ones and all photographs use the same
  // renderer. Each person is built anew, since photograph disposes of the geometry.
  for (const place of places) {
    const slug = castOf(series, place);
    // Head and two neck bones each take a third, and as each bone carries the next, the thirds add
    // up to the whole gaze.
    const gaze = place.gaze / 3;
    const person = await dressed(slug, {
      wardrobe,
      mood,
      clothes: clothes[slug],
      pose: place.pose,
      isWhole: place.frame === 'full',
      watching: place.isAbsent ? undefined : place.turn,
      turns: {head: [place.nod ?? 0, gaze, 0], neck02: [0, gaze, 0], neck01: [0, gaze, 0]},
    });
    const tall = tallness(place);
    // The whole body gets a narrow picture, while the others leave room for shoulders and arms.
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
    const head = headIn(place.frame);
    // The face in pixels of the poster, for the layers that must leave it clear. A 'waist' picture
    // of size 0.8 at y 0.22 is 1188 tall; its head lies 21 % down, so the face is near 297 + 251 =
    // 548 with a radius of about 149.
    faces.push([width * place.x, y + tall * head.y, tall * head.radius]);
    g.save();
    if (place.isGhost) {
      const faded = layer(wide, tall);
      faded.drawImage(picture, 0, 0);
      // Keeps the face only as far as the gradient is opaque: whole down to 60 % of its height and
      // gone at 84 %. This needs a layer of its own, since it would wipe out the poster around it.
      faded.globalCompositeOperation = 'destination-in';
      faded.fillStyle = gradient(
        faded,
        [0, tall * 0.6],
        [0, tall * 0.84],
        [
          [0, '#000000'],
          [1, '#00000000'],
        ],
      );
      faded.fillRect(0, 0, wide, tall);
      g.drawImage(faded.canvas, x, y);
    } else {
      // A soft dark edge parts the person from what is behind.
      g.filter = `drop-shadow(0 0 ${width * 0.02}px ${alpha(p.top, mood === 'bright' ? 0.4 : 0.8)})`;
      g.drawImage(picture, x, y);
    }
    g.restore();
  }

  // Comes after the people, so it veils their lower parts and the cut edges of the photographs.
  mist(g, random, height * 0.68, height * 0.95, mix(p.mid, p.light, 0.35), 0.45);
  // Weather gets its own layer, so that clearing it around the faces leaves the picture below
  // untouched.
  const fall = layer(width, height);
  weather(fall, random, air, p);
  spare(fall, faces);
  g.save();
  g.globalCompositeOperation = 'screen';
  g.drawImage(fall.canvas, 0, 0);
  g.restore();
  g.save();
  g.globalCompositeOperation = 'screen';
  glow(g, width * source[0], height * source[1], width * 0.7, p.light, 0.15);
  // Soft light tints without covering: the palette's light from the upper left, its middle tone
  // towards the lower right.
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
  // Takes in all that is painted so far; the darkening towards the border follows, so that the
  // bloom doesn't brighten it again.
  bloom(g, faces);
  const edge = g.createRadialGradient(
    width / 2,
    height * 0.42,
    height * 0.3,
    width / 2,
    height * 0.5,
    height * 0.78,
  );
  // Clear inside the inner circle and darker towards the corners, which leads the eye to the
  // faces.
  edge.addColorStop(0, alpha(p.top, 0));
  edge.addColorStop(1, alpha(mix(p.top, '#000000', 0.4), 0.6));
  g.fillStyle = edge;
  g.fillRect(0, 0, width, height);
  return g;
}

function credits(g, series, y, p) {
  const {width} = g.canvas;
  // At most two names, with the placeholder for extras dropped before counting. replace with a
  // text changes just the first underscore.
  const names = series.cast
    .filter(slug => slug !== 'unnamed_extra')
    .slice(0, 2)
    .map(slug => slug.replace('_', ' ').toUpperCase());
  g.save();
  g.textAlign = 'center';
  g.font = `${width * 0.021}px "marcellus"`;
  g.letterSpacing = `${width * 0.0065}px`;
  g.fillStyle = alpha(mix(p.light, '#ffffff', 0.7), 0.85);
  // A series marked 'creator' shows a fixed line in place of the names.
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
  // Draws on a copy, so one finished picture can be lettered again with another name.
  g.drawImage(picture.canvas, 0, 0);
  const isSquare = width === height;
  const title = setTitle(name, face, width * (isSquare ? 0.8 : 0.84), height * (isSquare ? 0.34 : 0.27));
  // The title is set from its lower edge upwards: a taller one begins higher and still leaves the
  // credits their line. On a poster 1350 high it ends at about 1235 and the credits stand at about
  // 1293.
  const bottom = height * (isSquare ? 0.94 : 0.915);
  const top = bottom - titleHeight(title);
  const dark = mix(p.top, '#000000', 0.55);
  // The shade starts a fifth of the height above the title and is nearly opaque at the bottom, so
  // letters stay readable on any scene.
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
  // A finish in the direction wins over the palette's own. Most palettes have no neon colour and
  // pass undefined.
  drawTitle(g, title, face, width / 2, top, finish ?? p.finish, p.neon);
  // Square pictures set the title lower, which leaves no room for credits.
  if (!isSquare) credits(g, series, height * 0.958, p);
  return g;
}

export async function logo(series, direction, width, name = series.texts.en[0]) {
  const {palette, face, finish} = direction;
  // The face must be loaded before setTitle, which needs the real letters to measure.
  await loadFace(face);
  const title = setTitle(name, face, width * 0.92, width * 0.55);
  // As high as the title plus a margin of 4 % of the width above and below. Nothing is painted
  // behind the letters, so the ground stays transparent.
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
  // Seeded with the slug, so a person gets the same colours and clothes in every portrait,
  // whatever the size.
  const random = randomFrom(slug);
  const names = ['teal', 'dusk', 'gold', 'midnight', 'rose', 'emerald', 'violet'];
  const palette = names[Math.floor(random() * names.length)];
  const p = palettes[palette];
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
  // Each of the 14 discs takes five random numbers before the outfit is chosen, so another count
  // would also change the clothes.
  bokeh(g, random, [p.light, p.accent], 14, 0, size, size * 0.06);
  const person = await dressed(slug, {
    wardrobe: 'casual',
    mood: 'bright',
    clothes: outfit(slug, {wardrobe: 'casual', palette}, random),
    pose: 'standing02',
    turns: {head: [0, -8, 0], neck01: [0, -8, 0]},
    watching: 22,
  });
  // The turn equals the `watching` value above, so the eyes are aimed at the viewer. The light
  // comes from the left, at 0.2 of the width.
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
