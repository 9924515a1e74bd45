/*
 * Turns a home row into the highlighted block: it finds the section's series by the data id, draws
 * nothing while there are none, and passes the original title as the place and the shown title as
 * the header.
 */
import {buildBookTestID} from '#/ui/format/testIds';

import {useSectionItems} from '../document/useSectionItems';
import {type HomeRow} from '../rows/HomeRow';
import {SectionHeader} from '../rows/SectionHeader';
import {SeriesHighlightedBlock} from './SeriesHighlightedBlock';

export function HighlightedRow({row: {section, testIdSectionPrefix}}: {row: HomeRow}) {
  const {series} = useSectionItems(section.sectionDataId);
  if (!series?.length) return null;
  return (
    <SeriesHighlightedBlock
      data={series}
      place={section.originalTitle}
      testID={testIdSectionPrefix && buildBookTestID(testIdSectionPrefix, 0, 1)}
      header={<SectionHeader title={section.title} />}
    />
  );
}
