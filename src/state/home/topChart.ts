import {EListType} from '#/core/constants/enumerations/EListType';
import {type SectionData} from '#/core/records/SectionData';
import {type SectionItem} from '#/core/records/SectionItem';
import {type TopChartEntry} from '#/core/records/TopChart';

/** No number is drawn beyond it. */
export const LAST_RANK = 9;

export const isTopChartType = (type: EListType) =>
  type === EListType.TOP_CHART_LIST || type === EListType.TOP_CHART_LIST_2ROWS;
export const isTopChartSection = ({sectionType}: SectionData) => isTopChartType(sectionType);

/** The entry with its texts and cover in the language, where it has them. */
export function localizeTopChartEntry(entry: TopChartEntry, language: string): TopChartEntry {
  const localized = entry.localization?.[language];
  return {
    ...entry,
    name: localized?.name || entry.name,
    description: localized?.description || entry.description,
    coverUrl: localized?.coverUrl || entry.coverUrl,
  };
}

export function mapTopChartItemToSectionItem(entry: TopChartEntry, language: string): SectionItem {
  const {localization: _, ...item} = localizeTopChartEntry(entry, language);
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
