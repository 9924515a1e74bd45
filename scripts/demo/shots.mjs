// Tells a film in three shots of equal length: first her and him, then each face.
export const SHOT_SECONDS = 3.5;

/** A wide picture cuts the people off lower and stays nearer to the faces. */
const formats = {tall: {near: 1, below: 0.12}, wide: {near: 0.66, below: 0.04}};

const close = (who, side, seed, {near, below}) => ({
  span: (seed % 2 ? [6.3, 5.5] : [5.6, 6.2]).map(span => span * near),
  below,
  pan: [side * 0.4, side * -0.4],
  people: [
    {
      ...{who, at: [0], turn: [side * 52, side * 36], gaze: [side * 8, side * -34]},
      ...{nod: [seed % 3 ? 4 : 14, -4], speaks: true},
    },
  ],
});

const together = ([her, him], seed, {near, below}) => ({
  span: (seed % 2 ? [10, 9] : [9, 9.8]).map(span => span * near),
  below: below + 0.02,
  pan: [-0.4, 0.4],
  people: [
    {who: her, at: [-1.55, 0.5], turn: [56, 66], gaze: [-30, 4], speaks: true},
    {who: him, at: [1.6, -0.5], turn: [-62], gaze: [10, 0], nod: [0, 7]},
  ],
});

export function shotsFor({name, cast}, format = 'tall') {
  const seed = [...name].reduce((sum, letter) => sum + letter.charCodeAt(0), 0);
  const framing = formats[format];
  return [
    together(cast, seed, framing),
    close(cast[0], 1, seed, framing),
    close(cast[1], -1, seed + 1, framing),
  ];
}

/**
 * An ffmpeg filter that tells the film of one of them alone: the face, over the other's shoulder, and the face
 * again, nearer.
 */
export function soloCut(isHer, [width, height]) {
  const face = isHer ? 1 : 2;
  const shot = index => `trim=${index * SHOT_SECONDS}:${(index + 1) * SHOT_SECONDS},setpts=PTS-STARTPTS`;
  const part = (share, x, y) =>
    `crop=iw*${share}:ih*${share}:(iw-ow)*${x}:(ih-oh)*${y},scale=${width}:${height}:flags=lanczos,setsar=1`;
  return [
    `split=3[a][b][c];[a]${shot(face)},${part(1, 0, 0)}[first]`,
    `[b]${shot(0)},${part(0.7, isHer ? 0 : 1, 0.2)}[second]`,
    `[c]${shot(face)},reverse,${part(0.8, 0.5, 0.25)}[third]`,
    '[first][second][third]concat=n=3',
  ].join(';');
}
