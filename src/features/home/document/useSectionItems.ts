import {useDeferredValue} from 'react';

import {useAppSelector} from '#/core/store/hooks';
import {selectorNetworkAvailable} from '#/state/app/appSelectors';
import {
  selectorHomeScreenItemsBySectionId,
  selectorSectionItemsFailedAttempts,
} from '#/state/home/mainScreenSelectors';

import {useSectionItemsRequest} from './useSectionItemsRequest';

const HOPEFUL_ATTEMPTS = 3;

/** A section's cards. The first ones are asked for as soon as its row is drawn, well before it is seen. */
export function useSectionItems(sectionDataId: string) {
  const onEndReached = useSectionItemsRequest(sectionDataId);
  const series = useAppSelector(state => selectorHomeScreenItemsBySectionId(state, sectionDataId)?.data);
  /** They won't come soon: nothing should look as if they did. */
  const hasFailed = useAppSelector(
    state =>
      !selectorNetworkAvailable(state) ||
      selectorSectionItemsFailedAttempts(state, sectionDataId) >= HOPEFUL_ATTEMPTS,
  );
  // Cards are drawn while there is time between frames: the list may be moving.
  return {series: useDeferredValue(series), hasFailed, onEndReached};
}
