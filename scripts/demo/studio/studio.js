import {prepareShot} from './film.js';
import {layer} from './painter.js';
import {letter, logo, paintScene, portrait} from './posters.js';

const webp = (g, quality) => g.canvas.toDataURL('image/webp', quality);

window.studio = {
  async series(series, direction, translations) {
    const tall = await paintScene(series, direction, 540, 810);
    const square = layer(400, 400);
    square.drawImage(tall.canvas, 0, 45, 540, 540, 0, 0, 400, 400);
    const translated = {};
    for (const [language, name] of Object.entries(translations))
      translated[language] = webp(await letter(tall, series, direction, name), 0.8);
    return {
      posters: webp(await letter(tall, series, direction), 0.8),
      clear: webp(tall, 0.78),
      squares: webp(await letter(square, series, direction), 0.78),
      logos: webp(await logo(series, direction, 360), 0.8),
      translated,
    };
  },
  /** Opens a shot; frames are then asked for in turn. */
  async openShot(shot, width, height) {
    this.shot = await prepareShot(shot, width, height);
  },
  frames: (times, quality) =>
    times.map(([t, seconds]) => window.studio.shot(t, seconds).toDataURL('image/jpeg', quality).split(',')[1]),
  portrait: async slug => webp(await portrait(slug, 240), 0.82),
};
