/*
 * Turns the home document into the flat rows of the Popular list. The kinds in `homeRowKinds`
 * decide which sections are added, hidden or drawn, and the vertical section is cut into lines of
 * `columns` items. The selectors feed one memoized result, so the rows keep their identity until
 * an input changes.
 */
import {createSelector} from '@reduxjs/toolkit';

import {EListType} from '#/core/constants/enumerations/EListType';
import {type SectionData} from '#/core/records/SectionData';
import {type RootState} from '#/core/store/RootState';
import {buildSectionPrefix} from '#/ui/format/testIds';

import {convertArrayToChunks, reorderSectionsForAbcTest} from '../../rules/sectionOrder';
import {selectorAllSectionItems, selectorHomeScreenSectionsData} from '../../state/mainScreenSelectors';
import {type HomeRow} from './HomeRow';
import {homeRowKinds} from './homeRowKinds';

/**
 * The first kind that matches wins, so the order of `homeRowKinds` counts. A section that no kind
 * draws would throw in `selectHomeRows`, where the kind's name is read.
 */
const findKind = (section: SectionData) => homeRowKinds.find(({draws}) => draws(section))!;

/** The kinds with nothing to show, as a text: the list is built anew only when they change. */
const selectHiddenKinds = (state: RootState) =>
  homeRowKinds
    .filter(({isShown}) => isShown && !isShown(state))
    .map(({name}) => name)
    .join(' ');

const selectVertical = createSelector(
  selectorHomeScreenSectionsData,
  sections => sections.find(({sectionType}) => sectionType === EListType.LIST_VERTICAL)?.sectionDataId ?? '',
);
const selectVerticalItems = (state: RootState) => selectorAllSectionItems(state)[selectVertical(state)];

export type HomeRowsLayout = {columns: number; isReordered: boolean};

/** All rows of the Popular list, top down. */
export const selectHomeRows = createSelector(
  selectorHomeScreenSectionsData,
  selectVerticalItems,
  selectHiddenKinds,
  (_: RootState, {columns}: HomeRowsLayout) => columns,
  (_: RootState, {isReordered}: HomeRowsLayout) => isReordered,
  (document, verticalItems, hiddenKinds, columns, isReordered) => {
    // Compares whole names, so a kind's name must not contain a space.
    const isHidden = (name: string) => hiddenKinds.split(' ').includes(name);
    // The banner stands above the list.
    const own = document.filter(({sectionType}) => sectionType !== EListType.BANNER);
    let sections: readonly SectionData[] = isReordered ? reorderSectionsForAbcTest(own) : own;
    // Each `addTo` gets what the one before it returned. Added sections are there before the rows
    // are numbered.
    for (const {name, addTo} of homeRowKinds) if (addTo && !isHidden(name)) sections = addTo(sections);

    return sections.flatMap((section, index): HomeRow[] => {
      const kind = findKind(section);
      // A hidden section still uses up its index: with the second of three hidden, the test ids
      // count 1 and 3.
      if (isHidden(kind.name)) return [];
      const row = {
        id: section.sectionDataId,
        kind,
        section,
        testIdSectionPrefix: buildSectionPrefix(index + 1),
      };
      if (section.sectionType !== EListType.LIST_VERTICAL) return [row];
      const total = verticalItems?.totalCount ?? 0;
      // With 2 columns, 5 items give 3 rows. No items yet means no rows.
      return convertArrayToChunks(verticalItems?.data ?? [], columns).map(line => ({
        ...row,
        id: `${section.sectionDataId} ${line.sectionDataId}`,
        line: {...line, total},
      }));
    });
  },
);
