import {createSelector} from '@reduxjs/toolkit';

import {EListType} from '#/core/constants/enumerations/EListType';
import {type SectionData} from '#/core/records/SectionData';
import {type RootState} from '#/core/store/RootState';
import {selectorAllSectionItems, selectorHomeScreenSectionsData} from '#/state/home/mainScreenSelectors';
import {SECTION_IDS} from '#/state/home/sectionIds';
import {buildSectionPrefix} from '#/ui/format/testIds';

import {convertArrayToChunks, reorderSectionsForAbcTest} from '../document/sectionOrder';
import {type HomeRow, type HomeRowKind} from './HomeRow';
import {homeRowKinds} from './homeRowKinds';

const findKind = (section: SectionData) => homeRowKinds.find(({draws}) => draws(section))!;

/** Their names as a text: the list is built anew only when it changes. */
const selectKinds = (isWanted: (kind: HomeRowKind, state: RootState) => boolean) => (state: RootState) =>
  homeRowKinds
    .filter(kind => isWanted(kind, state))
    .map(({name}) => name)
    .join(' ');
/** With nothing to show. */
const selectHiddenKinds = selectKinds(({isShown}, state) => isShown !== undefined && !isShown(state));
const selectTopKinds = selectKinds(({isOnTop}, state) => isOnTop?.(state) ?? false);

export type HomeRowsLayout = {columns: number; isReordered: boolean; verticalRows?: readonly HomeRow[]};

const rows = new WeakMap<SectionData, HomeRow>();

/** A section that stays the same has the same row: the list leaves it alone. */
function toRow(section: SectionData, testIdSectionPrefix: string) {
  const known = rows.get(section);
  if (known?.testIdSectionPrefix === testIdSectionPrefix) return known;
  const row = {id: section.sectionDataId, kind: findKind(section), section, testIdSectionPrefix};
  rows.set(section, row);
  return row;
}

const selectSections = createSelector(
  selectorHomeScreenSectionsData,
  selectHiddenKinds,
  selectTopKinds,
  (_: RootState, {isReordered}: HomeRowsLayout) => isReordered,
  (document, hiddenKinds, topKinds, isReordered) => {
    // What is added alone would look like all of Home.
    if (document.length === 0) return [];
    const isHidden = (name: string) => hiddenKinds.split(' ').includes(name);
    const isOnTop = (name: string) => topKinds.split(' ').includes(name);
    // It stands above the list.
    const own = document.filter(({sectionDataId}) => sectionDataId !== SECTION_IDS.banner);
    const numbered: readonly SectionData[] = isReordered ? reorderSectionsForAbcTest(own) : own;
    let sections = numbered;
    for (const {name, addTo} of homeRowKinds)
      if (addTo && !isHidden(name)) sections = addTo(sections, isOnTop(name));

    return sections
      .filter(section => !isHidden(findKind(section).name))
      .map(section => toRow(section, buildSectionPrefix(numbered.indexOf(section) + 1)));
  },
);

const isVertical = ({sectionType}: SectionData) => sectionType === EListType.LIST_VERTICAL;

export const selectVerticalItems = (state: RootState) => {
  const section = selectorHomeScreenSectionsData(state).find(isVertical);
  return section && selectorAllSectionItems(state)[section.sectionDataId];
};

/** The vertical section takes a row for each line of its cards. */
const selectLines = createSelector(
  (state: RootState) => selectVerticalItems(state)?.data,
  (state: RootState) => selectVerticalItems(state)?.totalCount ?? 0,
  (_: RootState, {columns}: HomeRowsLayout) => columns,
  (items = [], total, columns) => convertArrayToChunks(items, columns).map(line => ({...line, total})),
);

export const selectVerticalRow = (state: RootState, layout: HomeRowsLayout) =>
  selectSections(state, layout).find(({section}) => isVertical(section));

/** All rows of the Popular list, top down. Those of the vertical section may be laid out elsewhere. */
export const selectHomeRows = createSelector(
  selectSections,
  selectLines,
  (_: RootState, {verticalRows}: HomeRowsLayout) => verticalRows,
  (rows, lines, verticalRows) =>
    rows.flatMap(row => {
      if (!isVertical(row.section)) return [row];
      return verticalRows ?? lines.map(line => ({...row, id: `${row.id} ${line.sectionDataId}`, line}));
    }),
);
