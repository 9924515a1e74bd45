import {EListType} from '#/core/constants/enumerations/EListType';
import {type SectionData} from '#/core/records/SectionData';
import {type SectionItem} from '#/core/records/SectionItem';
import {type TopChartEntry} from '#/core/records/TopChart';
import {localizeSeries} from '#/state/catalogue/localizeSeries';

/** No number is drawn beyond it. */
export const LAST_RANK = 9;

export const isTopChartType = (type: EListType) =>
  type === EListType.TOP_CHART_LIST || type === EListType.TOP_CHART_LIST_2ROWS;
export const isTopChartSection = ({sectionType}: SectionData) => isTopChartType(sectionType);

export function mapTopChartItemToSectionItem(entry: TopChartEntry, language: string): SectionItem {
  const {localization: _, ...item} = localizeSeries(entry, language);
  return {
    ...item,
    type: 'video',
    originalName: item.originalName ?? '',
    likes: item.likes ?? 0,
    clearCover: item.clearCover ?? '',
    newUntil: item.newUntil ?? '',
    isGoldExclusive: item.isGoldExclusive ?? false,
    isRemoveContentApp: item.isRemoveContentApp ?? false,
  };
}
