// Draws the profile pictures into demo/media/avatars: people who look out of a round window, hats and hair
// over its edge, and for those who stay unknown, eyes in the dark of a cinema.
import {mkdirSync} from 'node:fs';

import {characters, creatures} from './avatarCast.mjs';
import {toolRequire} from './studioServer.mjs';

const sharp = toolRequire('sharp');
const folder = new URL('../../demo/media/avatars/', import.meta.url).pathname;
mkdirSync(folder, {recursive: true});

const WIDTH = 72;
/** Points for each unit of the picture. */
const DENSITY = 4;

const path = (d, fill, more = '') => `<path d="${d}" fill="${fill}" ${more}/>`;
const stroke = (d, color, width, more = '') =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

const shade = (hex, by) =>
  `#${[1, 3, 5]
    .map(at => Math.max(0, Math.min(255, Math.round(parseInt(hex.slice(at, at + 2), 16) * by))))
    .map(value => value.toString(16).padStart(2, '0'))
    .join('')}`;

const shapes = {
  eyes: {
    open: ink =>
      [-5.6, 5.6]
        .map(
          x =>
            `<ellipse cx="${x}" cy="0.6" rx="1.75" ry="2.2" fill="${ink}"/><circle cx="${x + 0.6}" cy="-0.2" r="0.6" fill="#fff"/>`,
        )
        .join(''),
    lashes: ink =>
      shapes.eyes.open(ink) +
      stroke(
        'M-7.8 -0.4 Q-5.6 -2.6 -3.5 -0.8 M-7.8 -0.4 L-8.9 -1.3 M7.8 -0.4 Q5.6 -2.6 3.5 -0.8 M7.8 -0.4 L8.9 -1.3',
        ink,
        0.9,
      ),
    happy: ink => stroke('M-7.6 1.2 Q-5.6 -1.7 -3.6 1.2 M3.6 1.2 Q5.6 -1.7 7.6 1.2', ink, 1.25),
    wink: ink =>
      `<ellipse cx="-5.6" cy="0.6" rx="1.75" ry="2.2" fill="${ink}"/><circle cx="-5" cy="-0.2" r="0.6" fill="#fff"/>` +
      stroke('M3.6 1 Q5.6 -0.8 7.8 0.6', ink, 1.25),
    sly: ink => shapes.eyes.open(ink) + stroke('M-8 -1 L-3.4 -0.7 M8 -1 L3.4 -0.7', ink, 1.3),
    none: () => '',
  },
  mouth: {
    smile: () => stroke('M-3.4 8.2 Q0 11.2 3.4 8.2', '#8c2f39', 1.15),
    smirk: () => stroke('M-2.6 9.2 Q1.2 10.4 3.8 7.8', '#8c2f39', 1.15),
    laugh: () =>
      path('M-4 7.6 Q0 8.6 4 7.6 Q3.4 12.2 0 12.2 Q-3.4 12.2 -4 7.6Z', '#7a1f2e') +
      path('M-3.2 8 Q0 8.8 3.2 8 L3 9.2 Q0 9.9 -3 9.2Z', '#fff'),
    lips: color => path('M-3.1 8.9 Q-1.4 7.3 0 8 Q1.4 7.3 3.1 8.9 Q0 12 -3.1 8.9Z', color ?? '#d0324a'),
    fangs: () =>
      stroke('M-3.8 8.2 Q0 10.6 3.8 8.2', '#7a1f2e', 1.1) +
      path('M-2.6 9 L-1.9 11.4 L-1.1 9.6Z M2.6 9 L1.9 11.4 L1.1 9.6Z', '#fff'),
    calm: () => stroke('M-2.8 9 L2.8 9', '#8c2f39', 1.15),
  },
};

/** Around the middle of the face, from its back to its front. */
function person({
  skin,
  top,
  neckline = 'round',
  back = '',
  hair = '',
  front = '',
  brows,
  ink = '#2a1c22',
  eyes,
  mouth,
  lips,
  blush = '#ff6f61',
}) {
  const shadow = shade(skin, 0.82);
  const necklines = {
    round: path('M-6.5 19 Q0 24.5 6.5 19 L6.5 16 L-6.5 16Z', skin),
    deep: path('M-8 18.4 L0 29 L8 18.4 L6 15 L-6 15Z', skin),
    shirt:
      path('M-7 18 L0 29 L7 18Z', '#f6f1ea') +
      path('M-7.4 17.6 L-3.6 23.5 L0 19.6 L3.6 23.5 L7.4 17.6 L5 16 L-5 16Z', '#ffffff'),
    high: path('M-6.4 16.5 Q0 19.5 6.4 16.5 L7 21 Q0 24 -7 21Z', shade(top, 1.2)),
  };
  const browColor = brows ?? shade(ink, 1.1);
  return `${back}
    ${path('M-25 44 Q-25 22.5 -9 19.6 L9 19.6 Q25 22.5 25 44Z', top)}
    ${path('M-5 10 L-5 19 Q0 23.4 5 19 L5 10Z', shadow)}
    ${necklines[neckline]}
    ${path('M-5 12 L-5 16.4 Q0 20.4 5 16.4 L5 12Z', shadow)}
    <ellipse cx="-12.6" cy="1.6" rx="2.3" ry="3.1" fill="${shadow}"/><ellipse cx="12.6" cy="1.6" rx="2.3" ry="3.1" fill="${shadow}"/>
    ${path('M-12.4 -3 Q-12.6 -15 0 -15 Q12.6 -15 12.4 -3 L12 4 Q10.6 12.4 4.4 15.4 Q0 17.2 -4.4 15.4 Q-10.6 12.4 -12 4Z', skin)}
    <circle cx="-8" cy="6" r="2.5" fill="${blush}" opacity="0.28"/><circle cx="8" cy="6" r="2.5" fill="${blush}" opacity="0.28"/>
    ${stroke('M-0.4 3.2 Q1.5 5 -0.2 5.4', shadow, 1)}
    ${shapes.eyes[eyes](ink)}
    ${stroke('M-8 -3.9 Q-5.6 -5.5 -3.4 -4.2 M8 -3.9 Q5.6 -5.5 3.4 -4.2', browColor, 1.3)}
    ${shapes.mouth[mouth](lips)}
    ${hair}${front}`;
}

function portrait(height, {ground: [light, dark], figure, place = ''}, scale = 1.15) {
  const middle = height - WIDTH / 2;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${height}" width="${WIDTH * DENSITY}" height="${height * DENSITY}">
    <defs>
      <radialGradient id="ground" cx="0.5" cy="0.32" r="0.75"><stop offset="0" stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></radialGradient>
      <clipPath id="window"><path d="M0 -20 H72 V${middle} A36 36 0 0 1 0 ${middle}Z"/></clipPath>
      <clipPath id="circle"><circle cx="36" cy="${middle}" r="36"/></clipPath>
    </defs>
    <circle cx="36" cy="${middle}" r="36" fill="url(#ground)"/>
    <g clip-path="url(#circle)"><g transform="translate(36 ${middle})">${place}</g></g>
    <g clip-path="url(#window)"><g transform="translate(36 ${middle + 8 * (scale - 1)}) scale(${scale})">${figure}</g></g>
  </svg>`;
}

const save = (name, svg) =>
  sharp(Buffer.from(svg))
    .png({palette: true, colours: 128, dither: 0.4, effort: 10})
    .toFile(`${folder}${name}.png`);

const drawing = {path, stroke, shade};
for (const [set, {height, scale, people}] of Object.entries(characters(drawing)))
  for (const [index, {ground, place, ...look}] of people.entries())
    await save(`${set}_avatar_${index + 1}`, portrait(height, {ground, place, figure: person(look)}, scale));
for (const [index, creature] of creatures(drawing).entries())
  await save(`lumvexa_avatar_${index + 1}`, portrait(WIDTH, creature));
