import {type SectionItem} from './SectionItem';

/** What is loaded of one Home section. An entry without `data` never got its first page. */
export type SectionItems = {
  updatedAt?: string;
  /** The last page stored. */
  page?: number;
  totalCount?: number;
  /** Documents read so far, hidden series included. */
  currentSize?: number;
  /** Where the next page starts; null: nothing was read. */
  lastDocOrder?: number | null;
  isLoading: boolean;
  /** The cards of the former home document, shown until the first page of the new one is there. */
  isOutdated?: boolean;
  data?: SectionItem[];
};
