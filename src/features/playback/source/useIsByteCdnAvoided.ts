import {useAppSelector} from '#/core/store/hooks';

import {isSeriesByteCdnAvoided} from '../load/loadFallbackConfig';

export const useIsByteCdnAvoided = (seriesId: string) =>
  useAppSelector(state => isSeriesByteCdnAvoided(state, seriesId));
