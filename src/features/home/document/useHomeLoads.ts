import {useEffect, useRef} from 'react';

import {getToday} from '#/core/constants/time';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {getListTime} from '#/features/catalogue/series/getListTime';
import {useSetTagsColor} from '#/features/catalogue/tags/useSetTagsColor';
import {selectorHomeScreenUpdatedAt} from '#/state/home/mainScreenSelectors';
import {SECTION_IDS} from '#/state/home/sectionIds';
import {selectorLanguage} from '#/state/language/languageSelectors';

import {useAiSeries} from '../aiSeries/useAiSeries';
import {getComingSoonSeries} from '../comingSoon/getComingSoonSeries';
import {getGoldExclusiveSeries} from '../earlyAccess/getGoldExclusiveSeries';
import {getNewSeries} from '../latest/getNewSeries';
import {getNewSeriesIds} from '../latest/getNewSeriesIds';
import {useAiMainScreenSeries} from '../recommendations/useAiMainScreenSeries';
import {HERO_PAGE_SIZE, ROW_PAGE_SIZE} from './sectionPages';
import {useFetchHomeScreen} from './useFetchHomeScreen';
import {useSectionItemsRequest} from './useSectionItemsRequest';

/** All that Home shows and other screens take from it; for the Home tab, as long as it is there. */
export function useHomeLoads() {
  useHomeLists(useFetchHomeScreen());
  useAiMainScreenSeries();
  useAiSeries();
  useSetTagsColor();
  // Badges, search hints, the ranking and the session's shuffle need them before their rows come into view.
  useSectionItemsRequest(SECTION_IDS.banner, HERO_PAGE_SIZE);
  useSectionItemsRequest(SECTION_IDS.popularNow, ROW_PAGE_SIZE);
  useSectionItemsRequest(SECTION_IDS.newReleases, ROW_PAGE_SIZE);
  useSectionItemsRequest(SECTION_IDS.chart, ROW_PAGE_SIZE);
}

/** They are read again with each home document, language and day: once, where one brings the other. */
function useHomeLists(isHomeOnItsWay: boolean) {
  const dispatch = useAppDispatch();
  const updatedAt = useAppSelector(selectorHomeScreenUpdatedAt);
  const language = useAppSelector(selectorLanguage);
  // After a night in the background the server's time comes late.
  const day = useAppSelector(state => getToday(getListTime(state)));
  const wanted = [updatedAt, language, day].join();
  // Kept from the last start, which may have ended between the document and them.
  const hasLists = useAppSelector(({MainScreen}) => (MainScreen.comingSoonReadAt ?? '') >= (updatedAt ?? ''));
  const held = useRef(hasLists ? wanted : undefined);

  useEffect(() => {
    if (!updatedAt || isHomeOnItsWay || wanted === held.current) return;
    held.current = wanted;
    void dispatch(getComingSoonSeries({language}));
    void dispatch(getGoldExclusiveSeries({language}));
    void dispatch(getNewSeries({language}));
    void dispatch(getNewSeriesIds());
  }, [dispatch, isHomeOnItsWay, language, updatedAt, wanted]);
}
