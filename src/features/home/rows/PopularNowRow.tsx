import {useTranslation} from 'react-i18next';

import {useIsCompactHome} from '#/features/catalogue/cards/useIsCompactHome';
import {VisibilitySensor} from '#/ui/lists/VisibilitySensor';

import {useSectionItems} from '../document/useSectionItems';
import {useAiRail} from '../recommendations/useAiRail';
import {type HomeRowProps} from './HomeRow';
import {SeriesHorizontalList} from './SeriesHorizontalList';
import {usePopularNow} from './usePopularNow';

/** The popular series, led by those that the viewer should see first. */
export function PopularNowRow({row: {section, testIdSectionPrefix}, isRefresh}: HomeRowProps) {
  const {t} = useTranslation();
  const loaded = useSectionItems(section.sectionDataId);
  const {items, hasPicks, hasAiSeries} = usePopularNow(loaded.items);
  const isCompact = useIsCompactHome();
  const {onRowChange, onViewableItemsChanged} = useAiRail();
  const list = (
    <SeriesHorizontalList
      {...loaded}
      items={items}
      sectionDataId={section.sectionDataId}
      originalTitle={section.originalTitle}
      title={isCompact || hasAiSeries ? t('popularNow') : section.title}
      type={section.sectionType}
      testIdSectionPrefix={testIdSectionPrefix}
      isRefresh={isRefresh}
      onViewableItemsChanged={hasPicks ? onViewableItemsChanged : undefined}
    />
  );
  return hasPicks ? <VisibilitySensor onChange={onRowChange}>{list}</VisibilitySensor> : list;
}
