/*
 * Turns the rows of the catalogue into documents, keyed by the path at which each is stored.
 * `seriesDocuments` builds on `cardFields` for what cards share, adds what only a series has, and
 * puts one document per translation beneath it. Marks on a row switch single fields on or off, and
 * optional fields are spread in so that they are absent rather than `undefined`. Times are counted
 * from the `now` that is passed in, so one run should use the same value throughout.
 */
import {type Catalogue, hasMark, isListed, type SeriesRow} from './catalogue';
import {DAY, isoTime, releaseDate} from './dates';
import {hasMedia, lostAddress, mediaAddress} from './mediaAddress';
import {ADDITIONAL_EPISODES, ALTERNATIVE_EPISODES, continuedSeriesIds, special} from './specialSeries';

export type Documents = Record<string, Record<string, unknown>>;

const isLost = (series: SeriesRow) => hasMark(series, 'lostCover');

/**
 * The order decides: a lost cover must come first, as its address needs no file, while
 * `mediaAddress` throws for a key without one. An animated cover is the same in every language.
 * Otherwise a poster in the language wins, and the one without a language stands in for it.
 */
function coverUrl(series: SeriesRow, language = 'en') {
  if (isLost(series)) return lostAddress(`posters/${series.id}.webp`);
  if (hasMark(series, 'animatedCover')) return mediaAddress(`posters/${series.id}_animated`);
  const localised = `posters/${series.id}_${language}`;
  return mediaAddress(hasMedia(localised) ? localised : `posters/${series.id}`);
}

/** The title as its poster has it, where somebody has drawn it in the language. */
function logo(series: SeriesRow, language: string) {
  // A language without texts gets the English logo. One with texts but without a drawing gets
  // none, so that no English logo stands beside a translated title.
  const isEnglish = language === 'en' || !series.texts[language];
  const key = isEnglish ? `logos/${series.id}` : `logos/${series.id}_${language}`;
  return !hasMark(series, 'noLogo') && hasMedia(key) ? {logoUrl: mediaAddress(key)} : {};
}

function newUntil(series: SeriesRow, now: number) {
  if (hasMark(series, 'new')) return isoTime(now + 14 * DAY);
  // `released` counts in days from `now`: -2 gives a time 5 days ahead, -10 one that passed 3 days
  // ago.
  return typeof series.released === 'number' && series.released <= 0
    ? isoTime(now + (series.released + 7) * DAY)
    : '';
}

const seriesType = (series: SeriesRow) =>
  hasMark(series, 'ai') ? 'AI Series' : hasMark(series, 'movie') ? 'Movie' : 'Series';

/** What a series shares with the cards that stand for it on Home and in the charts. */
export function cardFields(series: SeriesRow, {blurHashes}: Catalogue, now: number, language = 'en') {
  // `language` reaches only the logo. Name, description and cover stay English here;
  // `localization` has the translated ones.
  const [name, description] = series.texts.en;
  return {
    videoId: series.id,
    name,
    originalName: name,
    description,
    coverUrl: coverUrl(series),
    clearCover: mediaAddress(`clear/${series.id}`),
    squareCover: mediaAddress(`squares/${series.id}`),
    ...logo(series, language),
    ...(!hasMark(series, 'noBlurHash') && {coverBlurHash: blurHashes[`posters/${series.id}`]}),
    ...(series.likes !== undefined && {likes: series.likes}),
    isExclusive: hasMark(series, 'exclusive'),
    isGoldExclusive: hasMark(series, 'gold'),
    isPrePremiere: hasMark(series, 'prePremiere'),
    isRemoveContentApp: hasMark(series, 'removed'),
    releaseDate: releaseDate(series.released, now),
    newUntil: newUntil(series, now),
    byteVideoLangs: series.dubbed ?? [],
  };
}

/** What differs in a language that the series has been translated into. */
export function localization(series: SeriesRow, language: string) {
  const texts = series.texts[language];
  if (!texts || hasMark(series, 'notLocalised')) return undefined;
  const [name, description] = texts;
  return {name, description, coverUrl: coverUrl(series, language)};
}

/**
 * English has a document of its own, too, unless the series is marked `notLocalised`, which leaves
 * it without any.
 */
export const localizations = (series: SeriesRow): Documents =>
  Object.fromEntries(
    Object.keys(series.texts).flatMap(language => {
      const fields = localization(series, language);
      return fields ? [[language, fields]] : [];
    }),
  );

/** Home waits for all of them: nothing is asked of a series twice. */
function createSimilarSeries(all: SeriesRow[]) {
  const movies = all.filter(series => hasMark(series, 'movie'));
  const listed = all.filter(isListed);
  return (series: SeriesRow) => {
    const isMovie = hasMark(series, 'movie');
    const tags = new Set(series.tags);
    // There are fewer movies than series.
    const fewest = isMovie ? 1 : 2;
    // Leaves out the series itself by identity, so the argument has to be a row of `all` and not a
    // copy. Sorting works on the new array and leaves the catalogue's order alone; equal counts
    // keep that order.
    return (isMovie ? movies : listed)
      .map(other => ({other, shared: other.tags.filter(tag => tags.has(tag)).length}))
      .filter(({other, shared}) => shared >= fewest && other !== series)
      .sort((one, other) => other.shared - one.shared)
      .slice(0, 8)
      .map(({other}) => other.id);
  };
}

function totalEpisodes(series: SeriesRow) {
  if (series.id === special.unknownLength) return {};
  // A row with 20 episodes says 24 here if it is the overstated one.
  return {totalEpisodes: series.episodes + (series.id === special.overstatedLength ? 4 : 0)};
}

/** `series` with their `localization`. */
export function seriesDocuments(catalogue: Catalogue, now: number): Documents {
  const tagIds = new Map(catalogue.tags.map(tag => [tag.slug, tag.id]));
  const documents: Documents = {};
  const similarSeries = createSimilarSeries(catalogue.series);
  // The place in the catalogue decides on parts and rating, so moving a row changes them for those
  // after it. Ratings run from 3.5 to 4.9: index 3 gives 21 % 15 = 6 and so 4.1, while 6 and 13
  // have none.
  catalogue.series.forEach((series, index) => {
    documents[`series/${series.id}`] = {
      ...cardFields(series, catalogue, now),
      tags: series.tags.map(slug => tagIds.get(slug)),
      cast: series.cast,
      status: hasMark(series, 'stage') ? 'stage' : 'prod',
      seriesType: seriesType(series),
      ...totalEpisodes(series),
      ...(continuedSeriesIds.includes(series.id) && {totalAdditionalEpisodes: ADDITIONAL_EPISODES}),
      ...(series.id === special.alternative && {totalAlternativeEpisodes: ALTERNATIVE_EPISODES}),
      ...(index % 4 === 0 && {episodeParts: [{position: 1, startTime: 1, endTime: 8}]}),
      ...(index % 7 !== 6 && {rating: 3.5 + ((index * 7) % 15) / 10}),
      recommendedSeriesIds: similarSeries(series),
      removeAiRecommendations: hasMark(series, 'noAiRecommendations'),
      ageRestricted: hasMark(series, 'ageRestricted'),
    };
    for (const [language, fields] of Object.entries(localizations(series)))
      documents[`series/${series.id}/localization/${language}`] = fields;
  });
  return documents;
}

export const tagDocuments = ({tags}: Catalogue): Documents =>
  Object.fromEntries(tags.map(({id, slug, title}) => [`tags/${id}`, {tagId: id, tagSlug: slug, title}]));

export const actorDocuments = ({actors}: Catalogue): Documents =>
  Object.fromEntries(
    actors.map(({id, slug, firstName, lastName}) => [
      `actors/${id}`,
      {
        actorId: id,
        actorSlug: slug,
        ...(firstName && {firstName}),
        ...(lastName && {lastName}),
        ...(hasMedia(`portraits/${slug}`) && {imageUrl: mediaAddress(`portraits/${slug}`)}),
      },
    ]),
  );
