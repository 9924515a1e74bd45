import {type SectionItem} from './SectionItem';

/** A series that the recommendation service chose for Home. */
export type AiSeriesCard = Omit<SectionItem, 'order' | 'type'>;

export type AiMainScreenResult = {
  carousel: AiSeriesCard[];
  popular: AiSeriesCard[];
  /** "fallback" when the service had nothing personal. */
  aiResult: string;
  attributionToken: string;
  rewritesFiltered?: number;
  servingConfig?: string;
  /** The AI-recommendation session of the answer. */
  fetchedSession: number;
};
