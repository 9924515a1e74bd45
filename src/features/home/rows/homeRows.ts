import {createSelector} from '@reduxjs/toolkit';

import {EListType} from '#/core/constants/enumerations/EListType';
import {type SectionData} from '#/core/records/SectionData';
import {type RootState} from '#/core/store/RootState';
import {selectorAllSectionItems, selectorHomeScreenSectionsData} from '#/state/home/mainScreenSelectors';
import {SECTION_IDS} from '#/state/home/sectionIds';
import {buildSectionPrefix} from '#/ui/format/testIds';

import {convertArrayToChunks, reorderSectionsForAbcTest} from '../document/sectionOrder';
import {type HomeRow} from './HomeRow';
import {homeRowKinds} from './homeRowKinds';

const findKind = (section: SectionData) => homeRowKinds.find(({draws}) => draws(section))!;

/** The kinds with nothing to show, as a text: the list is built anew only when they change. */
const selectHiddenKinds = (state: RootState) =>
  homeRowKinds
    .filter(({isShown}) => isShown && !isShown(state))
    .map(({name}) => name)
    .join(' ');

export type HomeRowsLayout = {columns: number; isReordered: boolean; verticalRows?: readonly HomeRow[]};

/** One row for each section. Those that stay the same are the same objects: the list leaves them alone. */
const selectSections = createSelector(
  selectorHomeScreenSectionsData,
  selectHiddenKinds,
  (_: RootState, {isReordered}: HomeRowsLayout) => isReordered,
  (document, hiddenKinds, isReordered) => {
    const isHidden = (name: string) => hiddenKinds.split(' ').includes(name);
    // It stands above the list.
    const own = document.filter(({sectionDataId}) => sectionDataId !== SECTION_IDS.banner);
    let sections: readonly SectionData[] = isReordered ? reorderSectionsForAbcTest(own) : own;
    for (const {name, addTo} of homeRowKinds) if (addTo && !isHidden(name)) sections = addTo(sections);

    return sections.flatMap((section, index): HomeRow[] => {
      const kind = findKind(section);
      if (isHidden(kind.name)) return [];
      return [{id: section.sectionDataId, kind, section, testIdSectionPrefix: buildSectionPrefix(index + 1)}];
    });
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
