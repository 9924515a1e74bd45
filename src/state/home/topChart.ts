import {EListType} from '#/core/constants/enumerations/EListType';
import {type SectionData} from '#/core/records/SectionData';

/** No number is drawn beyond it. */
export const LAST_RANK = 9;

export const isTopChartType = (type: EListType) =>
  type === EListType.TOP_CHART_LIST || type === EListType.TOP_CHART_LIST_2ROWS;
export const isTopChartSection = ({sectionType}: SectionData) => isTopChartType(sectionType);
