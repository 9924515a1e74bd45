/*
 * Builds the whole demo database once for a fixed moment and checks it as plain data, so that a
 * slip in the tables shows up here. The first three tests read one merged map from paths to
 * fields, mostly through `within`, which picks out a single collection. The test of premieres
 * makes its own parts for later days, and the last three call the clip, media and table functions
 * directly.
 */
import {readdirSync} from 'node:fs';

import {readCatalogue} from './catalogue';
import {clipsOf} from './clipsOf';
import {DemoDataError, demoTable} from './demoTable';
import {demoDocuments} from './documents';
import {mediaModules} from './media';
import {hasMedia, mediaAddress} from './mediaAddress';
import {type Documents} from './seriesDocuments';
import {creatorSeriesIds, special} from './specialSeries';

/**
 * The expected dates below follow from this moment: a row released at "-30h" gives
 * 2027-03-13T04:20, and one due in 3 days gives 2027-03-17.
 */
const now = Date.parse('2027-03-14T10:20:00Z');
/**
 * Without `since` no time has passed since the first start. Parts are made lazily, so each has to
 * be called; if two made the same path, the later one would win.
 */
const documents: Documents = Object.assign({}, ...Object.values(demoDocuments(now)).map(part => part()));

/**
 * Takes direct children only: "series" matches `series/a` but not `series/a/episodes/b`.
 */
const within = (collection: string) =>
  Object.entries(documents)
    .filter(([path]) => path.startsWith(`${collection}/`) && !path.slice(collection.length + 1).includes('/'))
    .map(([, fields]) => fields);

const ids = (collection: string, field: string) => new Set(within(collection).map(fields => fields[field]));

test('every reference leads to a document', () => {
  const series = within('series');
  const known = {
    series: ids('series', 'videoId'),
    tags: ids('tags', 'tagId'),
    actors: ids('actors', 'actorSlug'),
  };
  const broken = series.flatMap(({videoId, tags, cast, recommendedSeriesIds}) =>
    [
      ...(tags as string[]).filter(id => !known.tags.has(id)),
      ...(cast as string[]).filter(slug => !known.actors.has(slug)),
      ...(recommendedSeriesIds as string[]).filter(id => !known.series.has(id)),
    ].map(reference => `${String(videoId)}: ${reference}`),
  );
  // Looks through all collections, because cards and other records outside `series` may carry a
  // videoId too.
  const pointers = Object.entries(documents)
    .filter(([, {videoId}]) => videoId !== undefined && !known.series.has(videoId))
    .map(([path]) => path);
  const named = [...creatorSeriesIds, ...Object.values(special).flat()].filter(id => !known.series.has(id));
  expect([...broken, ...pointers, ...named]).toEqual([]);
});

test('paths name documents, and those have the ids that their records tell', () => {
  // Collections and documents alternate in a path, so the pattern asks for an even number of
  // segments. A record without any of the three ids is checked for its path alone.
  const odd = Object.entries(documents).filter(([path, {chapterId, tagId, sectionDataId}]) => {
    const id = chapterId ?? tagId ?? sectionDataId;
    return (
      !/^[\w-]+\/[\w-]+(\/[\w-]+\/[\w-]+)*$/.test(path) ||
      (id !== undefined && !path.endsWith(`/${String(id)}`))
    );
  });
  expect(odd).toEqual([]);
});

test('the catalogue has what the screens have to cope with', () => {
  const series = within('series');
  const count = (test: (fields: Record<string, unknown>) => unknown) => series.filter(test).length;
  const exclusiveLikes = series
    .filter(
      ({isExclusive, isRemoveContentApp, likes}) =>
        isExclusive && !isRemoveContentApp && Number(likes) > 10000,
    )
    .map(({likes}) => Number(likes))
    .sort((one, other) => other - one);
  const prePremieres = series.filter(({isPrePremiere}) => isPrePremiere).map(({releaseDate}) => releaseDate);
  const vertical = within('mainScreen/de/sectionsData/more/data');

  expect(exclusiveLikes.length).toBeGreaterThanOrEqual(30);
  // The 15th and 16th most liked are tied, so a list cut after 15 has to cope with equal likes at
  // its edge.
  expect(exclusiveLikes[14]).toBe(exclusiveLikes[15]);
  expect(count(({seriesType}) => seriesType === 'Movie')).toBe(20);
  expect(count(({seriesType}) => seriesType === 'AI Series')).toBeGreaterThanOrEqual(5);
  expect(count(({isGoldExclusive}) => isGoldExclusive)).toBeGreaterThanOrEqual(5);
  // Exactly one date is shared, so two series premiere together.
  expect(prePremieres.length - new Set(prePremieres).size).toBe(1);
  expect(series.map(({likes}) => likes)).toEqual(
    expect.arrayContaining([undefined, 0, 999, 1500, 200000, 1000000]),
  );
  expect(series.map(({releaseDate}) => releaseDate)).toEqual(
    expect.arrayContaining([
      '2027-03-14',
      '2027-03-13',
      '2027-03-12',
      '2027-03-17',
      '2027-02-13',
      '2027-02-11',
      '2027-03-14T12:20:00.000Z',
      '2027-03-13T04:20:00.000Z',
      'stayTuned',
    ]),
  );
  expect(series.map(({description}) => String(description).length)).toEqual(
    expect.arrayContaining([170, 171]),
  );
  // A trailer is a document as well: 60 episodes with their trailer make 61.
  expect(within(`series/${special.long}/episodes`)).toHaveLength(61);
  expect(within(`series/${special.long}/additionalEpisodes`)).toHaveLength(3);
  expect(within(`series/${special.alternative}/alternativeEpisodes`)).toHaveLength(20);
  expect(within('mainScreen/en/sectionsData')).toHaveLength(24);
  expect(vertical).toHaveLength(60);
  expect(vertical.map(({videoId}) => videoId)).toEqual(expect.arrayContaining([...special.hidden]));
  expect(within('continueWatching/rosa/series')).toHaveLength(41);
});

test('premieres come as time passes, and begin anew before the last one', () => {
  const id = 'hallowmere_has_two_moons';
  // Makes just the two parts it reads, as they would be when the app starts that many days after
  // the first start.
  const look = (days: number) => {
    const parts = demoDocuments(now + days * 24 * 60 * 60 * 1000, now);
    const newSeries = Object.keys(parts['mainScreen/en/sectionsData/new']!());
    const {releaseDate} = parts.series!()[`series/${id}`]!;
    return {releaseDate, isInNewRow: newSeries.some(path => path.endsWith(id))};
  };
  // The row is due in 3 days. After 29 days the season of 28 has begun anew and 1 day of it has
  // passed, so 2 remain: 29 + 2 days from 14 March is 14 April.
  expect([2, 3, 29].map(look)).toEqual([
    {releaseDate: '2027-03-17', isInNewRow: false},
    {releaseDate: '2027-03-17', isInNewRow: true},
    {releaseDate: '2027-04-14', isInNewRow: false},
  ]);
});

test('every series has clips that show its leads, enough to take turns', () => {
  const {series, films} = readCatalogue();
  const poor = series.filter(one => {
    const clips = clipsOf(one, films);
    return new Set(clips).size < 2 || !clips.every(clip => hasMedia(`clips/${clip}`));
  });
  // A movie has one episode with a clip of its own, so its episodes don't take turns.
  const withoutMovies = poor.filter(({marks}) => !marks?.includes('movie'));
  expect(withoutMovies.map(({id}) => id)).toEqual([]);
});

test('the files and their table agree', () => {
  const folder = `${__dirname}/media`;
  // Expects nothing but folders in `media`. Extensions are cut off, so two files that differ only
  // in theirs would give a duplicate name and fail.
  const files = readdirSync(folder).flatMap(name =>
    readdirSync(`${folder}/${name}`).map(file => `${name}/${file.replace(/\.\w+$/, '')}`),
  );
  expect(Object.keys(mediaModules).sort()).toEqual(files.sort());
});

test('a missing file and a broken table name themselves', () => {
  expect(() => mediaAddress('posters/nobody')).toThrow('demo/media has no "posters/nobody"');
  expect(() => demoTable('series', {}, ['id'])).toThrow(DemoDataError);
  // Rows are counted from 1 in the message, and the id tells which one it is.
  expect(() =>
    demoTable<{id: string; name: string}>('series', [{id: 'a', name: 'A'}, {id: 'b'}], ['name']),
  ).toThrow('demo/data/series.json: row 2 (b) has no "name"');
});
