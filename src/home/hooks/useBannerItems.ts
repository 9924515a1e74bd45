/*
 * Requests the banner's items and puts the AI picks in front of them, without duplicates.
 */
import {useState} from 'react';

import {getAiRecommendationsConfig} from '#/analytics/remoteConfig/remoteConfigGetters';
import {type SectionItem} from '#/core/records/SectionItem';
import {useAppSelector} from '#/core/store/hooks';
import {aiSeriesToSectionItems} from '#/library/rules/aiSeriesToSectionItems';
import {prependAiAndDedupe} from '#/library/rules/prependAiAndDedupe';

import {selectorAiCarouselSeries, selectorHomeScreenItemsBySectionId} from '../state/mainScreenSelectors';
import {useSectionItemsRequest} from './data/useSectionItemsRequest';

const PAGE_SIZE = 30;

/** What the top of Home offers, the picks for this viewer first. Empty until the section is there. */
export function useBannerItems(sectionDataId: string): readonly SectionItem[] {
  useSectionItemsRequest(sectionDataId, PAGE_SIZE);
  const items = useAppSelector(state => selectorHomeScreenItemsBySectionId(state, 'banner')?.data);
  const aiSeries = useAppSelector(selectorAiCarouselSeries);
  // Read once per mount, so a configuration that changes later doesn't reorder the banner while it
  // is on screen.
  const [hasAiSeries] = useState(() => getAiRecommendationsConfig().enableMainScreen);
  // AI picks alone are not shown: they would stand there first and then shift when the section's
  // own items come in.
  if (!items?.length) return [];
  return prependAiAndDedupe(hasAiSeries ? aiSeriesToSectionItems(aiSeries) : [], items);
}
