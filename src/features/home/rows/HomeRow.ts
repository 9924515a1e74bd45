import {type ComponentType} from 'react';

import {type SectionData} from '#/core/records/SectionData';
import {type RootState} from '#/core/store/RootState';

import {type VerticalGridRow} from '../document/sectionOrder';
import {type MasonryLine} from '../moreSeries/masonry';

/** How one kind of section is drawn. A feature with a row of its own on Home adds an entry to `homeRowKinds`. */
export type HomeRowKind = {
  /** Of its own: kinds with nothing to show are told apart by it. */
  name: string;
  draws: (section: SectionData) => boolean;
  Row: ComponentType<{row: HomeRow}>;
  /** The tile with the series watched last keeps off them. */
  hasButtonsBelow?: boolean;
  /** Always, when it isn't given. */
  isShown?: (state: RootState) => boolean;
  /** Puts the kind's section among the others, for one that the home document doesn't have. */
  addTo?: (sections: readonly SectionData[], isOnTop: boolean) => readonly SectionData[];
  isOnTop?: (state: RootState) => boolean;
};

/** One row of the Popular list. */
export type HomeRow = {
  /** Unique in the list. */
  id: string;
  kind: HomeRowKind;
  section: SectionData;
  /** Begins the test ids of the row's cards. */
  testIdSectionPrefix?: string;
  /** The vertical section takes many rows: this one's cards, in the grid or in the masonry. */
  line?: VerticalGridRow & {total: number};
  masonry?: {line: MasonryLine; columns: number; isFirst: boolean; total: number};
};
