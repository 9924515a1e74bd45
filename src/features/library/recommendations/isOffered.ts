import {AppConstants} from '#/core/constants/AppConstants';
import {type SeriesRecord} from '#/core/records/SeriesRecord';

/** Series made with AI are offered to those whom they are for, also where lists leave them out. */
export const isOffered = ({
  status,
  isRemoveContentApp,
  seriesType,
}: Pick<SeriesRecord, 'status' | 'isRemoveContentApp' | 'seriesType'>) =>
  status === 'prod' && (!isRemoveContentApp || seriesType === AppConstants.AI_SERIES_TYPE);
