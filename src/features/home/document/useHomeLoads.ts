import {useEffect, useRef} from 'react';

import {useAppDispatch, useAppSelector, useAppStore} from '#/core/store/hooks';
import {selectorHomeScreenUpdatedAt} from '#/state/home/mainScreenSelectors';
import {SECTION_IDS} from '#/state/home/sectionIds';
import {selectorLanguage} from '#/state/language/languageSelectors';

import {getComingSoonSeries} from '../comingSoon/getComingSoonSeries';
import {getGoldExclusiveSeries} from '../earlyAccess/getGoldExclusiveSeries';
import {useAiMainScreenSeries} from '../recommendations/useAiMainScreenSeries';
import {HERO_PAGE_SIZE, ROW_PAGE_SIZE} from './sectionPages';
import {useFetchHomeScreen} from './useFetchHomeScreen';
import {useSectionItemsRequest} from './useSectionItemsRequest';

/** All that Home shows and other screens take from it; for the Home tab, as long as it is there. */
export function useHomeLoads() {
  useFetchHomeScreen();
  useHomeLists();
  useAiMainScreenSeries();
  // Badges, search hints, the ranking and the session's shuffle need them before their rows come into view.
  useSectionItemsRequest(SECTION_IDS.banner, HERO_PAGE_SIZE);
  useSectionItemsRequest(SECTION_IDS.popularNow, ROW_PAGE_SIZE);
  useSectionItemsRequest(SECTION_IDS.newReleases, ROW_PAGE_SIZE);
  useSectionItemsRequest(SECTION_IDS.chart, ROW_PAGE_SIZE);
}

/** They are read again with each home document. */
function useHomeLists() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const updatedAt = useAppSelector(selectorHomeScreenUpdatedAt);
  const lastUpdatedAt = useRef(updatedAt);

  useEffect(() => {
    if (updatedAt === lastUpdatedAt.current) return;
    lastUpdatedAt.current = updatedAt;
    const language = selectorLanguage(store.getState());
    void dispatch(getComingSoonSeries({language}));
    void dispatch(getGoldExclusiveSeries({language}));
  }, [dispatch, store, updatedAt]);
}
