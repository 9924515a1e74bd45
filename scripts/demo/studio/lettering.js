// Titles as they stand on posters: lines fitted to one width, small words set small.
import {alpha, gradient, layer, mix} from './painter.js';

/**
 * Font package, weight, and whether titles are set in capitals, which also spaces the letters a
 * little.
 */
const faces = {
  cinzel: ['cinzel', 700, true],
  decorative: ['cinzel-decorative', 700, false],
  bodoni: ['bodoni-moda', 700, true],
  playfair: ['playfair-display', 700, false],
  anton: ['anton', 400, true],
  bebas: ['bebas-neue', 400, true],
  vibes: ['great-vibes', 400, false],
  pinyon: ['pinyon-script', 400, false],
  monoton: ['monoton', 400, true],
  abril: ['abril-fatface', 400, false],
  limelight: ['limelight', 400, false],
  fraktur: ['unifrakturcook', 700, false],
  cormorant: ['cormorant-garamond', 700, true],
  righteous: ['righteous', 400, false],
  yeseva: ['yeseva-one', 400, false],
  marker: ['permanent-marker', 400, false],
  italiana: ['italiana', 400, true],
  poiret: ['poiret-one', 400, true],
  rye: ['rye', 400, false],
  elite: ['special-elite', 400, false],
  syncopate: ['syncopate', 700, true],
  oswald: ['oswald', 700, true],
  pacifico: ['pacifico', 400, false],
  metamorphous: ['metamorphous', 400, true],
  league: ['league-gothic', 400, true],
  dmserif: ['dm-serif-display', 400, false],
  lobster: ['lobster', 400, false],
  alfa: ['alfa-slab-one', 400, false],
  orbitron: ['orbitron', 700, true],
  fredericka: ['fredericka-the-great', 400, false],
  rozha: ['rozha-one', 400, false],
  rocker: ['new-rocker', 400, false],
  marcellus: ['marcellus', 400, true],
};
/**
 * Holds promises rather than finished fonts, so calls at the same time share one download.
 */
const loaded = new Map();

export async function loadFace(name) {
  const [family, weight] = faces[name];
  if (!loaded.has(name))
    loaded.set(
      name,
      (async () => {
        for (const range of ['latin', 'latin-ext']) {
          const url = `/tools/@fontsource/${family}/files/${family}-${range}-${weight}-normal.woff2`;
          // Not every family has the extended file, so it is asked for first and left out if
          // missing. The basic one is required.
          if (range === 'latin-ext' && !(await fetch(url, {method: 'HEAD'})).ok) continue;
          // Both files share one name; the ranges let the browser choose the file by character.
          const unicodeRange =
            range === 'latin' ? 'U+0000-00FF,U+0131,U+0152-0153,U+2000-206F' : 'U+0100-02AF';
          document.fonts.add(await new FontFace(name, `url(${url})`, {unicodeRange}).load());
        }
      })(),
    );
  await loaded.get(name);
}

/**
 * Matches whole words in either case. Without the `g` flag, `test` keeps no position between
 * calls.
 */
const small =
  /^(the|a|an|of|to|and|my|in|on|at|by|for|with|is|are|his|we|der|die|das|des|dem|den|ein|eine|und|im|vom|von|zu|zum|für|el|la|los|las|de|del|y|un|una|se|al|que|su|mi)$/i;

/** Splits the words into lines of about equal length; small words stay with a neighbour or stand alone. */
function breakLines(words, count) {
  let best;
  // Tries every way to divide the words from `start` on among the `left` lines that remain. Five
  // words in three lines make six ways.
  const search = (start, left, lines) => {
    if (left === 1) {
      const all = [...lines, words.slice(start)];
      const sizes = all.map(line => line.join(' ').length);
      // Low is good: long lines cost double, and a small word at the end of a longer line costs 3.
      // `the house / by the sea` has lengths 9 and 10 and costs 20 - 9 = 11; `the house by / the
      // sea` costs 24 - 7 + 3 = 20.
      const cost =
        Math.max(...sizes) * 2 -
        Math.min(...sizes) +
        all.filter(line => line.length > 1 && small.test(line.at(-1))).length * 3;
      if (!best || cost < best.cost) best = {cost, lines: all.map(line => line.join(' '))};
      return;
    }
    // Leaves at least one word for each line to come. `count` must not exceed the number of words,
    // which `setTitle` sees to.
    for (let end = start + 1; end <= words.length - left + 1; end++)
      search(end, left - 1, [...lines, words.slice(start, end)]);
  };
  search(0, count, []);
  return best.lines;
}

/**
 * Tries one to five lines and keeps the best layout. The face has to be loaded already, or the
 * widths are those of a substitute.
 */
export function setTitle(text, face, width, maxHeight) {
  const upper = faces[face][2];
  const words = text.split(' ');
  const g = layer(10, 10);
  const measure = (line, size) => {
    g.font = `${size}px "${face}"`;
    g.letterSpacing = `${upper ? size * 0.02 : 0}px`;
    return g.measureText(line);
  };
  let choice;
  for (let count = 1; count <= Math.min(5, words.length); count++) {
    const lines = breakLines(words, count).map(line => {
      const shown = upper ? line.toUpperCase() : line;
      const isSmall = line.split(' ').every(word => small.test(word));
      const box = measure(shown, 100);
      // Small lines aim for 9% of the width as their size, and for less if they would reach beyond
      // 30% of it.
      const reach = isSmall ? Math.min(width * 0.3, (box.width / 100) * width * 0.09) : width;
      const size = Math.min((reach / box.width) * 100, width * (isSmall ? 0.1 : 0.3));
      const exact = measure(shown, size);
      return {
        text: shown,
        size,
        isSmall,
        width: exact.width,
        up: exact.actualBoundingBoxAscent,
        down: exact.actualBoundingBoxDescent,
      };
    });
    const gap = width * 0.028;
    // Starts at minus one gap, as gaps stand only between lines.
    const height = lines.reduce((sum, line) => sum + line.up + line.down + gap, -gap);
    // Shrinks what is too high, but never enlarges.
    const scale = Math.min(1, maxHeight / height);
    const area = lines.reduce((sum, line) => sum + line.width * (line.up + line.down), 0) * scale * scale;
    const evenness =
      Math.min(...lines.filter(line => !line.isSmall).map(line => line.size)) /
      Math.max(...lines.map(line => line.size));
    // Favours layouts that cover much area, with up to 45% taken off for uneven sizes. On a tie
    // the one with fewer lines stays.
    const score = area * (0.55 + evenness * 0.45);
    if (!choice || score > choice.score) choice = {score, lines, gap, height, scale};
  }
  return choice;
}

/**
 * Colours from top to bottom of a line. The third is the dark band just below the middle, and the
 * second returns after it.
 */
const finishes = {
  gold: ['#fff6cf', '#f3c76a', '#a8641c', '#ffe7a0'],
  silver: ['#ffffff', '#d5dde8', '#7f8da3', '#f4f8ff'],
  rose: ['#fff1ec', '#ffc2b4', '#c9605f', '#ffd9cc'],
  blood: ['#ffb9a8', '#e8302c', '#7a0710', '#ff6a54'],
  ice: ['#ffffff', '#bfeaff', '#4d8fc4', '#e4f8ff'],
  white: ['#ffffff', '#ffffff', '#e9e6e1', '#ffffff'],
  lime: ['#fbffd9', '#d9f27c', '#6f9a2a', '#f1ffb4'],
  violet: ['#fbeeff', '#d9a8ff', '#7a3fc4', '#efd4ff'],
};

/** Draws the title with its top at `y`; returns its height. */
export function drawTitle(g, title, face, x, y, finish, neon) {
  const {lines, gap, scale} = title;
  const colors = finishes[finish];
  g.save();
  g.textAlign = 'center';
  // Moving comes before scaling, so that `x` and `y` stay in the canvas's own units.
  g.translate(x, y);
  g.scale(scale, scale);
  let at = 0;
  for (const line of lines) {
    // Text is placed by its baseline, so the part above it is added first and the part below it
    // after drawing.
    at += line.up;
    g.font = `${line.size}px "${face}"`;
    g.letterSpacing = `${faces[face][2] ? line.size * 0.02 : 0}px`;
    const fill = gradient(
      g,
      [0, at - line.up],
      [0, at + line.down],
      [
        [0, colors[0]],
        [0.42, colors[1]],
        [0.56, colors[2]],
        [0.64, colors[1]],
        [1, colors[3]],
      ],
    );
    if (neon) {
      for (const blur of [0.5, 0.16]) {
        g.shadowColor = neon;
        // Canvas shadows ignore the transform, so blur and offset are scaled by hand; line widths
        // are not.
        g.shadowBlur = line.size * blur * scale;
        g.fillStyle = mix(neon, '#ffffff', 0.7);
        g.fillText(line.text, 0, at);
      }
    } else {
      g.shadowColor = alpha('#000000', 0.85);
      g.shadowBlur = line.size * 0.16 * scale;
      g.shadowOffsetY = line.size * 0.035 * scale;
      g.fillStyle = line.isSmall || finish === 'white' ? colors[0] : fill;
      g.fillText(line.text, 0, at);
      // Otherwise the outline would cast a second shadow over the letters.
      g.shadowColor = 'transparent';
      if (finish !== 'white') {
        g.strokeStyle = alpha('#ffffff', 0.28);
        g.lineWidth = line.size * 0.008;
        g.strokeText(line.text, 0, at);
      }
    }
    g.shadowColor = 'transparent';
    g.shadowOffsetY = 0;
    // Rules beside a small line: 100 wide at 40 px, they run from 70 to 150 on either side of the
    // middle.
    if (line.isSmall && lines.length > 1) {
      g.fillStyle = alpha(colors[1], 0.8);
      for (const side of [-1, 1])
        g.fillRect(
          side > 0 ? line.width * 0.5 + line.size * 0.5 : -line.width * 0.5 - line.size * 2.5,
          at - line.size * 0.3,
          line.size * 2,
          Math.max(1, line.size * 0.04),
        );
    }
    at += line.down + gap;
  }
  g.restore();
}

/**
 * `height` is measured before scaling; this is the room the drawn title takes.
 */
export const titleHeight = ({height, scale}) => height * scale;
