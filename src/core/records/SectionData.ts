import {key, number, or, type Shape, text} from '../documents/Shape';
import {EListType} from '../constants/enumerations/EListType';

/** The header of one Home section: `mainScreen/{id}/sectionsData/{sectionDataId}`. */
export type SectionData = {
  sectionDataId: string;
  originalTitle: string;
  title: string;
  sectionType: EListType;
  /** Place on Home, and where the next page of headers starts. */
  order: number;
};

export const sectionDataShape: Shape<SectionData> = {
  sectionDataId: key,
  originalTitle: or(text, ''),
  title: or(text, ''),
  sectionType: or(text<EListType>, EListType.LIST),
  order: or(number, 0),
};
