/*
 * Adds the app's own rows to the sections of a home document, moves chosen sections to the front
 * and cuts cards into grid rows. The added rows are looked for by their neighbours: the new
 * releases first, then for two of them the vertical section, and the end of the list where neither
 * is found. The given lists are left as they are; each function returns a new one.
 */
import {AppConstants} from '#/core/constants/AppConstants';
import {EListType} from '#/core/constants/enumerations/EListType';
import {chunksOf} from '#/core/lists/chunksOf';
import {type SectionData} from '#/core/records/SectionData';
import {type SectionItem} from '#/core/records/SectionItem';
import {SECTION_IDS} from '#/state/home/sectionIds';
import {isTopChartSection} from '#/state/home/topChart';

export const {AI_SERIES_SECTION_ID} = AppConstants;
export const SHORTS_BANNER_SECTION_ID = 'shorts_banner';
export const KELVORAN_SECTION_ID = 'kelvoran';

/** The row that the AI picks for the viewer lead. */
export const POPULAR_NOW_SECTION_DATA_ID = SECTION_IDS.popularNow;

/** They are told apart by their id, whatever the type says. */
const addedSection = (sectionDataId: string): SectionData => ({
  sectionDataId,
  originalTitle: '',
  title: '',
  sectionType: EListType.LIST,
  order: 0,
});
/**
 * The place of these rows comes from the functions below, not from their order, which is 0 for all
 * three.
 */
export const SHORTS_BANNER_SECTION = addedSection(SHORTS_BANNER_SECTION_ID);
export const AI_SERIES_SECTION = addedSection(AI_SERIES_SECTION_ID);
export const KELVORAN_SECTION = addedSection(KELVORAN_SECTION_ID);

type Sections = readonly SectionData[];

const isOfType = (type: EListType) => (section: SectionData) => section.sectionType === type;
/**
 * Either sign is enough, so a plain list with the id of the new releases counts as well.
 */
const isNewReleases = ({sectionType, sectionDataId}: SectionData) =>
  sectionType === EListType.NEW_SERIES || sectionDataId === SECTION_IDS.newReleases;

/**
 * A negative index is findIndex finding nothing, and the section goes to the end.
 */
const insertAt = (sections: Sections, index: number, section: SectionData) =>
  index < 0 ? [...sections, section] : [...sections.slice(0, index), section, ...sections.slice(index)];

const verticalIndex = (sections: Sections) => sections.findIndex(isOfType(EListType.LIST_VERTICAL));

/** Above the new releases. */
export const withShortsBanner = (sections: Sections) =>
  insertAt(sections, sections.findIndex(isNewReleases), SHORTS_BANNER_SECTION);

/** Below the new releases. */
export function withKelvoranSection(sections: Sections) {
  const newReleases = sections.findIndex(isNewReleases);
  // With the new releases at index 1 the row goes to index 2. Without them it takes the place of
  // the vertical section, which moves down by one.
  return insertAt(sections, newReleases < 0 ? verticalIndex(sections) : newReleases + 1, KELVORAN_SECTION);
}

/** Before all others, or above the new releases. */
export function withAiSeries(sections: Sections, isOnTop = false) {
  if (isOnTop) return [AI_SERIES_SECTION, ...sections];
  const newReleases = sections.findIndex(isNewReleases);
  return insertAt(sections, newReleases < 0 ? verticalIndex(sections) : newReleases, AI_SERIES_SECTION);
}

/** What most viewers come for first, then the rest as it was. */
export function reorderSectionsForAbcTest(sections: Sections) {
  // The order of these tests is the order on the screen. Each takes its first match at most, and
  // one without a match leaves no gap.
  const picks = [
    ({sectionDataId}: SectionData) => sectionDataId === POPULAR_NOW_SECTION_DATA_ID,
    isTopChartSection,
    isNewReleases,
    isOfType(EListType.CONTINUE_WATCHING),
    isOfType(EListType.GOLD_EXCLUSIVE_SECTION),
  ].flatMap(isPick => sections.find(isPick) ?? []);
  const picked = new Set(picks.map(({sectionDataId}) => sectionDataId));
  // A section that meets two tests is picked twice; the Set keeps it once, at its earlier place.
  return [...new Set(picks), ...sections.filter(({sectionDataId}) => !picked.has(sectionDataId))];
}

/** The vertical section's cards as rows of a grid. */
export const convertArrayToChunks = (items: readonly SectionItem[], numColumns = 2) =>
  chunksOf(items, numColumns).map((data, rowIndex) => ({
    isFirst: rowIndex === 0,
    sectionType: EListType.LIST_VERTICAL,
    data,
    sectionDataId: data[0]?.videoId || `vertical-row-${rowIndex * numColumns}`,
    originalTitle: data[0]?.originalName ?? '',
    numColumns,
    rowIndex,
  }));

/**
 * A row's sectionDataId is the videoId of its first card. Where that is empty, the card's position
 * serves instead: vertical-row-4 for the third row of two columns.
 */
export type VerticalGridRow = ReturnType<typeof convertArrayToChunks>[number];
