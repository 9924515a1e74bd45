import {useTranslation} from 'react-i18next';

import {VisibilitySensor} from '#/ui/lists/VisibilitySensor';

import {useSectionItems} from '../document/useSectionItems';
import {useHomeLook} from '../frame/useHomeLook';
import {useAiRail} from '../recommendations/useAiRail';
import {type HomeRow} from './HomeRow';
import {SectionHeader} from './SectionHeader';
import {SeriesHorizontalList} from './SeriesHorizontalList';
import {usePopularNow} from './usePopularNow';

/** The popular series, led by those that the viewer should see first. */
export function PopularNowRow({row}: {row: HomeRow}) {
  const {t} = useTranslation();
  const {series, ...loading} = useSectionItems(row.section.sectionDataId);
  const {isCompact} = useHomeLook();
  const {popular, hasPicks, hasAiSeries} = usePopularNow(series, isCompact);
  const {onRowChange, onCardsInView} = useAiRail();
  const list = (
    <SeriesHorizontalList
      {...loading}
      row={row}
      header={<SectionHeader title={isCompact || hasAiSeries ? t('popularNow') : row.section.title} />}
      series={popular}
      onCardsInView={hasPicks ? onCardsInView : undefined}
    />
  );
  // Also before there are picks: they must not build the row anew.
  return hasAiSeries ? <VisibilitySensor onChange={onRowChange}>{list}</VisibilitySensor> : list;
}
