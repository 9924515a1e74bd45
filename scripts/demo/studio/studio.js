/*
 * Draws posters, logos, portraits, camera labels and film frames on canvases inside a page, and
 * hands them out as text through one global object, so that a script driving the page can collect
 * them. Most answers are whole PNG data URLs, while frames and labels are bare base64 with the
 * data URL prefix cut off. A shot takes two steps: openShot prepares it and stores the resulting
 * drawing function on the object, and frames then calls that function for the times it is given.
 * So openShot must have resolved before frames is called, and opening another shot replaces the
 * one before.
 */
import {prepareShot} from './film.js';
import {prepareStill} from './journey.js';
import {layer} from './painter.js';
import {loadFace} from './lettering.js';
import {letter, logo, paintScene, portrait} from './posters.js';

const png = g => g.canvas.toDataURL('image/png');

window.studio = {
  /** Pictures without loss; whoever asked for them makes them small. */
  async series(series, direction, translations) {
    // Painted once, then scaled down into both the tall and the square ground, so the three
    // pictures show the same scene.
    const clear = await paintScene(series, direction);
    const tall = layer(540, 810);
    const square = layer(400, 400);
    tall.imageSmoothingQuality = square.imageSmoothingQuality = 'high';
    tall.drawImage(clear.canvas, 0, 0, 540, 810);
    // Cuts the 900 by 900 square that starts 75 below the top edge; both sides shrink alike to
    // 400, so nothing is stretched.
    square.drawImage(clear.canvas, 0, 75, 900, 900, 0, 0, 400, 400);
    const translated = {};
    for (const [language, name] of Object.entries(translations))
      translated[language] = png(await letter(tall, series, direction, name));
    return {
      posters: png(await letter(tall, series, direction)),
      clear: png(clear),
      squares: png(await letter(square, series, direction)),
      logos: png(await logo(series, direction, 360)),
      translated,
    };
  },
  /** What the first page of Home shows of a series, and its title in other languages. */
  async cover(series, direction, translations) {
    const titles = {};
    for (const [language, name] of Object.entries(translations))
      titles[language] = png(await logo(series, direction, 360, name));
    return {cover: png(await paintScene(series, direction, true)), titles};
  },
  /** Opens a shot; frames are then asked for in turn. */
  async openShot(shot, width, height) {
    // The brackets pick the preparing function first; the arguments then go to whichever was
    // picked.
    this.shot = await (shot.isStill ? prepareStill : prepareShot)(shot, width, height);
  },
  // Answers in the order of the times. The part after the comma is the base64 of the JPEG.
  frames: (times, quality) =>
    times.map(
      ([t, seconds]) => window.studio.shot(t, seconds).toDataURL('image/jpeg', quality).split(',')[1],
    ),
  /** What a surveillance camera writes into its picture, on a transparent ground. */
  async label({words: [language, episode, camera], quality, size: [width, height], episode: number}) {
    // Canvas text drawn before its face has loaded would silently come out in a fallback font.
    await Promise.all([loadFace('elite'), loadFace('bebas')]);
    const g = layer(width, height);
    // Sizes follow the shorter side: 1280 by 720 gives a unit of 36, so a text of size 0.95 is
    // 34.2 pixels high.
    const unit = Math.min(width, height) / 20;
    const write = (text, x, y, size, face = 'elite', color = '#eafff2') => {
      g.font = `${size * unit}px "${face}"`;
      g.fillStyle = color;
      g.fillText(text, x, y);
    };
    g.shadowColor = '#000000';
    g.shadowBlur = unit * 0.3;
    const left = unit * 1.4;
    write('MIDNIGHT ON ORCHARD STREET', left, height * 0.16, 0.95);
    write(`${camera} 09   00:0${number}:17`, left, height * 0.16 + unit * 1.4, 0.8);
    write(`${episode} ${number}`, left, height * 0.62, 2.6, 'bebas');
    write(quality, left, height * 0.62 + unit * 3.4, 3.6, 'bebas', '#ffd34d');
    write(language, left, height * 0.62 + unit * 5.6, 2, 'bebas', '#7fe3ff');
    g.strokeStyle = '#eafff2';
    g.lineWidth = unit * 0.1;
    const inset = unit * 0.7;
    // Each entry is a corner and the directions that lead inwards from it. The stroke starts two
    // units along the horizontal, turns at the corner and ends two units along the vertical.
    for (const [x, y, dx, dy] of [
      [inset, height * 0.12, 1, 1],
      [width - inset, height * 0.12, -1, 1],
      [inset, height * 0.85, 1, -1],
      [width - inset, height * 0.85, -1, -1],
    ]) {
      g.beginPath();
      g.moveTo(x + dx * unit * 2, y);
      g.lineTo(x, y);
      g.lineTo(x, y + dy * unit * 2);
      g.stroke();
    }
    return g.canvas.toDataURL('image/png').split(',')[1];
  },
  portrait: async slug => png(await portrait(slug, 240)),
};
