// Paints posters, covers, logos and portraits into demo/media. Names of series limit it to those, `portraits`
// to the actors, `covers` to those of Home's first page; `--part 1/3` does every third one, to share the work among processes.
import {readFileSync} from 'node:fs';

import {openStudio, toolRequire} from './studioServer.mjs';

/**
 * Paths resolve from this module's own place, not from the working directory, so the script can be
 * started from anywhere.
 */
const read = path => JSON.parse(readFileSync(new URL(path, import.meta.url)));
const media = new URL('../../demo/media/', import.meta.url);
const sharp = toolRequire('sharp');
/**
 * The keys are the folders under demo/media. `save` looks up the part of its path before the first
 * slash, so `logos/abc_de` is written with quality 74; a new folder needs an entry here.
 */
const qualities = {covers: 80, posters: 78, clear: 80, squares: 76, logos: 74, portraits: 82};
const save = (file, dataUrl) =>
  sharp(Buffer.from(dataUrl.split(',')[1], 'base64'))
    .webp({quality: qualities[file.split('/')[0]], alphaQuality: 80, effort: 6, smartSubsample: true})
    .toFile(new URL(`${file}.webp`, media).pathname);

/** A cover whose light flickers. */
async function saveAnimated(file, dataUrl) {
  const poster = sharp(Buffer.from(dataUrl.split(',')[1], 'base64')).resize(300, 450);
  // One brightness per frame: 14 frames of 110 ms make a loop of 1.54 seconds.
  const brightness = [1, 1, 1.06, 1, 1, 0.72, 1.1, 1, 1, 1.05, 1, 0.8, 0.66, 1.08];
  // Each frame works on its own clone of the resized poster, and Promise.all keeps them in the
  // order of the brightness list.
  const frames = await Promise.all(
    brightness.map(value => poster.clone().modulate({brightness: value}).png().toBuffer()),
  );
  await sharp(frames, {join: {animated: true}})
    .gif({delay: brightness.map(() => 110), loop: 0, colours: 96, dither: 0.6, effort: 10})
    .toFile(new URL(`${file}_animated.gif`, media).pathname);
}

/**
 * Only plain words count as names; the dashes of `--part` and the slash of `1/3` keep both out.
 */
const names = process.argv.slice(2).filter(argument => /^\w+$/.test(argument));
/**
 * Without `--part`, indexOf gives -1 and this reads the path of node itself. From `/usr/bin/node`
 * come 0 and NaN, and a `parts` of NaN is falsy, so nothing is split.
 */
const [part, parts] = (process.argv[process.argv.indexOf('--part') + 1] ?? '').split('/').map(Number);
const directions = read('artDirection.json');
const allSeries = read('../../demo/data/series.json');
/**
 * `1/3` takes indexes 0, 3, 6 and `2/3` takes 1, 4, 7. The index is that of the full list, so
 * processes never share a series. Given only `portraits` or `covers`, no series has that id and
 * the loop below is skipped.
 */
const chosen = allSeries.filter(
  ({id}, index) => (names.length === 0 || names.includes(id)) && (!parts || index % parts === part - 1),
);

/** The most prominent series also have posters in German. */
const TRANSLATED = 16;
const prominent = new Set(allSeries.slice(0, TRANSLATED).map(({id}) => id));
/** Home's first page shows these. */
const FEATURED = 12;

const studio = await openStudio({width: 800, height: 600});
for (const series of chosen) {
  const translations = prominent.has(series.id) ? {de: series.texts.de[0]} : {};
  // The function runs inside the page, where this module's variables don't exist, so the values go
  // in as one array.
  const pictures = await studio.page.evaluate(
    ([row, direction, translated]) => window.studio.series(row, direction, translated),
    [series, directions[series.id], translations],
  );
  for (const folder of ['posters', 'clear', 'squares', 'logos'])
    await save(`${folder}/${series.id}`, pictures[folder]);
  if (series.marks?.includes('animatedCover')) await saveAnimated(`posters/${series.id}`, pictures.posters);
  for (const [language, picture] of Object.entries(pictures.translated))
    await save(`posters/${series.id}_${language}`, picture);
  console.log(series.id);
}
// Without names only the first part paints the portraits; otherwise parallel processes would write
// the same files.
if (names.includes('portraits') || (names.length === 0 && (!parts || part === 1)))
  for (const {slug, firstName, lastName} of read('../../demo/data/actors.json'))
    // One actor has no portrait; screens have to cope.
    if ((firstName || lastName) && slug !== 'caspian_drewett')
      await save(`portraits/${slug}`, await studio.page.evaluate(name => window.studio.portrait(name), slug));
// Covers follow the same rule. Naming a series doesn't select its cover here: `covers` stands for
// the first twelve as a whole.
if (names.includes('covers') || (names.length === 0 && (!parts || part === 1)))
  for (const series of allSeries.slice(0, FEATURED)) {
    const {cover, titles} = await studio.page.evaluate(
      ([row, direction, translated]) => window.studio.cover(row, direction, translated),
      [series, directions[series.id], {de: series.texts.de[0]}],
    );
    await save(`covers/${series.id}`, cover);
    for (const [language, title] of Object.entries(titles))
      await save(`logos/${series.id}_${language}`, title);
  }
await studio.close();
