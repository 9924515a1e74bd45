import {useSectionItems} from '../document/useSectionItems';
import {type HomeRowProps} from './HomeRow';
import {SeriesHorizontalList} from './SeriesHorizontalList';

/** Any section of the home document that has no row of its own kind. */
export const SectionRow = ({row: {section, testIdSectionPrefix}, isRefresh}: HomeRowProps) => (
  <SeriesHorizontalList
    {...useSectionItems(section.sectionDataId)}
    sectionDataId={section.sectionDataId}
    originalTitle={section.originalTitle}
    title={section.title}
    type={section.sectionType}
    testIdSectionPrefix={testIdSectionPrefix}
    isRefresh={isRefresh}
  />
);
