/*
 * Chooses which series appear in each section of Home and in the charts, and turns them into card
 * documents with an order. `pickSeries` applies the rule of one section, `card` writes the fields
 * in one language, and `homeParts` offers them as parts that are made on demand. Sections depend
 * on each other: `pickForSections` goes from top to bottom and counts what has already opened a
 * row, so that lower rows can open with something else.
 */
import {
  type Catalogue,
  type ChartPeriod,
  hasMark,
  isListed,
  type SectionRow,
  type SeriesRow,
} from './catalogue';
import {clipsOf} from './clipsOf';
import {homeLanguages} from './homeLanguages';
import {lostAddress, mediaAddress} from './mediaAddress';
import {cardFields, type Documents, localization, localizations} from './seriesDocuments';

/**
 * Missing likes count as 0. Sorting is stable, so ties stay in the order of the catalogue.
 */
const byLikes = (one: SeriesRow, other: SeriesRow) => (other.likes ?? 0) - (one.likes ?? 0);

/**
 * Days relative to now, where higher is newer: "-30h" becomes -1.25. Hours still to come and
 * "stayTuned" sink to the end.
 */
const recency = ({released}: SeriesRow) =>
  typeof released === 'number' ? released : released.startsWith('-') ? parseFloat(released) / 24 : -Infinity;

/** The most liked of a week, a month and of all that came out this year. */
function chartSeries(all: SeriesRow[], period: ChartPeriod) {
  const popular = all.filter(isListed).sort(byLikes);
  // This year means less than 100 days ago.
  if (period === 'yearly') return popular.filter(series => recency(series) > -100).slice(0, 16);
  // Weekly takes places 13 to 24 by likes and monthly 25 to 36, so the two never share a series. A
  // short catalogue gives shorter charts.
  const first = period === 'weekly' ? 12 : 24;
  return popular.slice(first, first + 12);
}

/** How many of the rows above open with a series. */
type InView = Map<SeriesRow, number>;
/**
 * Series further along a row don't count as seen.
 */
const ROW_OPENING = 8;

/**
 * The first rule that is set wins, in the order of the checks below. Every branch returns a new
 * array, which matters because `pickForSections` inserts into it. Counts are kept by row object,
 * so all sections of a home have to pick from the same catalogue.
 */
function pickSeries(
  all: SeriesRow[],
  {top, skip = 0, newest, mark, tag, ids, chart}: NonNullable<SectionRow['pick']>,
  inView: InView,
) {
  if (chart) return chartSeries(all, chart);
  // Keeps the given order and drops unknown ids. These series needn't be listed.
  if (ids) return ids.flatMap(id => all.find(series => series.id === id) ?? []);
  const listed = all.filter(isListed);
  if (newest) return listed.sort((one, other) => recency(other) - recency(one)).slice(0, newest);
  const count = (series: SeriesRow) => inView.get(series) ?? 0;
  // Moves what has opened fewer rows to the front and keeps the former order among equals: counts
  // of 1, 0, 0 for A, B, C give B, C, A.
  const freshFirst = (picked: SeriesRow[]) => picked.sort((one, other) => count(one) - count(other));
  // Starts from all series, not the listed ones, as marks such as "movie" or "prePremiere" would
  // otherwise find nothing.
  if (mark) return freshFirst(all.filter(series => hasMark(series, mark) && !hasMark(series, 'removed')));
  // Cut after reordering, so the rows above influence which 16 remain. The last rule cuts first,
  // and there they change only the order.
  if (tag) return freshFirst(listed.filter(series => series.tags.includes(tag))).slice(0, 16);
  return freshFirst(listed.sort(byLikes).slice(skip, skip + (top ?? 0)));
}

function card(series: SeriesRow, catalogue: Catalogue, language: string, now: number) {
  // Falls back to the English title; a slug without a tag is dropped.
  const titles = series.tags.flatMap(slug => {
    const title = catalogue.tags.find(tag => tag.slug === slug)?.title;
    return title?.[language] ?? title?.en ?? [];
  });
  return {
    ...cardFields(series, catalogue, now, language),
    ...localization(series, language),
    tags: titles,
    type: 'video',
  };
}

/** What the hero plays; three of its clips have something missing. */
function heroCard(fields: Record<string, unknown>, series: SeriesRow, index: number, catalogue: Catalogue) {
  const [clip] = clipsOf(series, catalogue.films);
  const part = {
    position: 1,
    startTime: 0,
    ...(index !== 5 && {endTime: 8}),
    videoUrl: index === 10 ? lostAddress('hero.mp4') : mediaAddress(`clips/${clip}`),
  };
  // Taken out so that the eighth card lacks the key altogether instead of holding undefined.
  // Indexes count from 0: the sixth card has no endTime and the eleventh a lost video.
  const {coverBlurHash, ...rest} = fields;
  // Its people leave room for what lies over the picture.
  const clearCover = mediaAddress(`covers/${series.id}`);
  return {...rest, clearCover, ...(index !== 7 && {coverBlurHash}), episodeParts: [part]};
}

/** Series for each section, from the top: a row opens with what none above it has opened with. */
function pickForSections(sections: SectionRow[], catalogue: Catalogue) {
  const inView: InView = new Map();
  const picks = new Map<SectionRow, SeriesRow[]>();
  for (const section of sections) {
    const picked = section.pick ? pickSeries([...catalogue.series], section.pick, inView) : [];
    // Counted before the hidden series are inserted below, so those don't affect other rows.
    for (const series of picked.slice(0, ROW_OPENING)) inView.set(series, (inView.get(series) ?? 0) + 1);
    if (section.id === 'more')
      // Remote configuration hides these two; they are read and then dropped.
      picked.splice(3, 0, ...catalogue.series.filter(series => hasMark(series, 'hidden')));
    // Sections without a rule get an empty list, which lets `homeParts` rely on finding each one.
    picks.set(section, picked);
  }
  return picks;
}

const SPRING_SECTIONS = ['banner', 'continue', 'laughs', 'trending', 'top_chart', 'crowns', 'more'];

const SPRING_HOME = 'en_spring';

/** Home in every language, and a shorter English one to switch to while the app runs. */
export const homes: Record<string, string> = {
  ...Object.fromEntries(homeLanguages.map(language => [language, language])),
  [SPRING_HOME]: 'en',
};

/** The sections of a home, and a part for the items of each: the first picture needs three of them. */
export function homeParts(id: string, catalogue: Catalogue, now: number): Record<string, () => Documents> {
  // The id must be a key of `homes`. It differs from the language for the spring home, which has
  // its own path but English texts.
  const language = homes[id]!;
  const path = `mainScreen/${id}`;
  const sections =
    id === SPRING_HOME
      ? SPRING_SECTIONS.flatMap(name => catalogue.sections.find(section => section.id === name) ?? [])
      : catalogue.sections;
  // Shared by all item parts of this home. Whichever is asked for first picks for every section,
  // so the result doesn't depend on the order in which they are read.
  let picks: Map<SectionRow, SeriesRow[]> | undefined;
  const itemsOf = (section: SectionRow) => () => {
    picks ??= pickForSections(sections, catalogue);
    return Object.fromEntries(
      picks.get(section)!.map((series, index) => {
        const fields = card(series, catalogue, language, now);
        const shown = section.id === 'banner' ? heroCard(fields, series, index, catalogue) : fields;
        return [`${path}/sectionsData/${section.id}/data/${series.id}`, {...shown, order: index + 1}];
      }),
    );
  };
  // The first part holds only the records of the sections, so rows can be listed before any of
  // their cards are made.
  return {
    [path]: () =>
      Object.fromEntries(
        sections.map((section, index) => [
          `${path}/sectionsData/${section.id}`,
          {
            sectionDataId: section.id,
            sectionType: section.type,
            originalTitle: section.title.en,
            title: section.title[language] ?? section.title.en,
            order: index + 1,
          },
        ]),
      ),
    ...Object.fromEntries(sections.map(section => [`${path}/sectionsData/${section.id}`, itemsOf(section)])),
  };
}

/**
 * Charts have no language in their path, so the card is in English and the other texts go along in
 * `localization`.
 */
function chart(path: string, picked: SeriesRow[], catalogue: Catalogue, now: number): Documents {
  return Object.fromEntries(
    picked.map((series, index) => [
      `${path}/${series.id}`,
      {...card(series, catalogue, 'en', now), localization: localizations(series), order: index + 1},
    ]),
  );
}

/** The charts of three periods. */
export const chartDocuments = (catalogue: Catalogue, now: number): Documents => ({
  ...chart('topCharts/weekly/data', chartSeries(catalogue.series, 'weekly'), catalogue, now),
  ...chart('topCharts/monthly/data', chartSeries(catalogue.series, 'monthly'), catalogue, now),
  ...chart('topCharts/yearly/data', chartSeries(catalogue.series, 'yearly'), catalogue, now),
});

/**
 * Takes all listed series with the mark, without a limit.
 */
export function aiChartDocuments(catalogue: Catalogue, now: number): Documents {
  const series = catalogue.series.filter(one => isListed(one) && hasMark(one, 'ai')).sort(byLikes);
  return chart('nextGenSection/chart/data', series, catalogue, now);
}

/** Clips that advertise a series; only some of them may be used. */
export function previewDocuments(): Documents {
  // The same clip stands for three qualities. The entries below vary what a reader has to check:
  // `clause_nine` lists position 2 before 1, one upload is older, and one has a single quality.
  const creative = (clip: string, position: number, uploadedAt = '2026-12-01T09:00:00.000Z') => ({
    status: 'prod',
    vid: `promo_${clip}`,
    position,
    uploadedAt,
    endTime: 8,
    byteVideoUrls: {
      '1080p': mediaAddress(`clips/${clip}`),
      '720p': mediaAddress(`clips/${clip}`),
      '540p': mediaAddress(`clips/${clip}`),
    },
  });
  return {
    'explorePromoVideos/clause_nine': {
      promoVideos: [creative('greta_kaito_her', 2), creative('greta_kaito', 1)],
    },
    'explorePromoVideos/the_alpha_next_door': {promoVideos: [creative('odette_tobias', 1)]},
    'explorePromoVideos/crown_for_hire': {promoVideos: [creative('tamsin_rafael', 1)]},
    'explorePromoVideos/salt_and_gunpowder': {
      promoVideos: [creative('odette_amir', 1, '2026-10-01T09:00:00.000Z')],
    },
    'explorePromoVideos/the_widow_wears_red': {
      promoVideos: [
        {...creative('pilar_rafael', 1), byteVideoUrls: {'720p': mediaAddress('clips/pilar_rafael')}},
      ],
    },
  };
}
