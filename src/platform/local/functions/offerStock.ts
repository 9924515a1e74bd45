import {documentControls} from '../documents/localDocuments';
import {type Series} from './catalogue';

type Stock = 'full' | 'watched' | 'empty';
let stock: Stock = 'full';

export const offerControls = {
  /** What is left to offer beside a series: anything fitting, only that series itself, or nothing. */
  stock(left: Stock) {
    stock = left;
  },
};

/** Undefined while there is enough to choose from. */
export async function findLastOffers(seriesId: unknown): Promise<Series[] | undefined> {
  if (stock === 'full') return undefined;
  const id = String(seriesId);
  return stock === 'empty' ? [] : [{...(await documentControls.get(`series/${id}`)), id}];
}
