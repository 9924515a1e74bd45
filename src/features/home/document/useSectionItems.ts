import {useDeferredValue} from 'react';

import {useAppSelector} from '#/core/store/hooks';
import {type RootState} from '#/core/store/RootState';
import {selectorNetworkAvailable} from '#/state/app/appSelectors';
import {
  selectorHomeScreenItemsBySectionId,
  selectorSectionItemsFailedAttempts,
} from '#/state/home/mainScreenSelectors';

import {useSectionItemsRequest} from './useSectionItemsRequest';

const HOPEFUL_ATTEMPTS = 3;

/** They won't come soon: nothing should look as if they did. */
export const selectHaveSectionItemsFailed = (state: RootState, sectionDataId: string) =>
  !selectorNetworkAvailable(state) ||
  selectorSectionItemsFailedAttempts(state, sectionDataId) >= HOPEFUL_ATTEMPTS;

/** A section's cards. The first ones are asked for as soon as its row is drawn, well before it is seen. */
export function useSectionItems(sectionDataId: string) {
  const onEndReached = useSectionItemsRequest(sectionDataId);
  const series = useAppSelector(state => selectorHomeScreenItemsBySectionId(state, sectionDataId)?.data);
  const hasFailed = useAppSelector(state => selectHaveSectionItemsFailed(state, sectionDataId));
  // Cards are drawn while there is time between frames: the list may be moving.
  return {series: useDeferredValue(series), hasFailed, onEndReached};
}
