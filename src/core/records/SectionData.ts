import {type EListType} from '../constants/enumerations/EListType';

/** The header of one Home section: `mainScreen/{id}/sectionsData/{sectionDataId}`. */
export type SectionData = {
  sectionDataId: string;
  originalTitle: string;
  title: string;
  sectionType: EListType;
  /** Place on Home, and where the next page of headers starts. */
  order: number;
};
