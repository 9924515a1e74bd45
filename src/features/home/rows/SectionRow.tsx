import {useSectionItems} from '../document/useSectionItems';
import {type HomeRow} from './HomeRow';
import {SeriesHorizontalList} from './SeriesHorizontalList';

/** Any section of the home document that has no row of its own kind. */
export const SectionRow = ({row}: {row: HomeRow}) => (
  <SeriesHorizontalList row={row} {...useSectionItems(row.section.sectionDataId)} />
);
