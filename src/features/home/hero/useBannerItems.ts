import {useEffect, useState} from 'react';

import {getAiRecommendationsConfig} from '#/analytics/remoteConfig/remoteConfigGetters';
import {type SectionItem} from '#/core/records/SectionItem';
import {useAppSelector} from '#/core/store/hooks';
import {prependAiAndDedupe} from '#/features/library/recommendations/prependAiAndDedupe';
import {selectorHomeScreenItemsBySectionId} from '#/state/home/mainScreenSelectors';
import {SECTION_IDS} from '#/state/home/sectionIds';

import {HERO_PAGE_SIZE} from '../document/sectionPages';
import {useSectionItemsRequest} from '../document/useSectionItemsRequest';
import {HOME_BANNER_PANEL_ID, setAiCardsOnScreen} from '../recommendations/aiHomePanels';
import {selectBannerPicks} from '../recommendations/aiPicks';

/** What the top of Home offers, the picks for this viewer first. Empty until the section is there. */
export function useBannerItems(limit?: number): readonly SectionItem[] {
  useSectionItemsRequest(SECTION_IDS.banner, HERO_PAGE_SIZE);
  const items = useAppSelector(state => selectorHomeScreenItemsBySectionId(state, SECTION_IDS.banner)?.data);
  const picks = useAppSelector(selectBannerPicks);
  const [hasAiSeries] = useState(() => getAiRecommendationsConfig().enableMainScreen);
  const shown = items?.length ? prependAiAndDedupe(hasAiSeries ? picks : [], items).slice(0, limit) : [];
  useAiCardsOnScreen(shown);
  return shown;
}

/** The recommendation service learns which of its picks the viewer could see. */
function useAiCardsOnScreen(items: readonly SectionItem[]) {
  const picks = items.flatMap(({videoId, isAiRecommended}) => (isAiRecommended ? [videoId] : [])).join();
  useEffect(() => {
    setAiCardsOnScreen(HOME_BANNER_PANEL_ID, picks.split(','));
    return () => setAiCardsOnScreen(HOME_BANNER_PANEL_ID, []);
  }, [picks]);
}
