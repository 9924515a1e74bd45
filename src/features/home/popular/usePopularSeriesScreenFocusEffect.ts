/*
 * Watches the focus of the screen and sends two kinds of report from it. One is a section event,
 * logged once per focus as soon as analytics is ready and the picks have settled. The other is a
 * home-page view sent when a visit ends, since the picks seen are known only then. Both read the
 * store at the moment of sending, and the second also relies on the module-wide record of seen
 * cards in aiHomePanels, which it resets at both ends of a visit.
 */
import {useEffect, useRef, useState} from 'react';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {getAiRecommendationsConfig} from '#/analytics/remoteConfig/remoteConfigGetters';
import {useAppDispatch, useAppSelector, useAppStore} from '#/core/store/hooks';
import {type RootState} from '#/core/store/RootState';
import {
  selectorAiServingConfigGroup,
  selectorAiUserAttributes,
} from '#/features/library/recommendations/aiSelectors';
import {logAiUserEvent} from '#/features/library/recommendations/logAiUserEvent';
import {useFocusAfterTabTransition} from '#/navigation/tabs/useFocusAfterTabTransition';
import {useAppGoesBackground} from '#/platform/appState/useAppGoesBackground';
import {
  selectorAiCarouselSeries,
  selectorAiMainScreenAttributionToken,
  selectorAiMainScreenError,
  selectorAiMainScreenLoading,
  selectorAiPopularSeries,
  selectorIsAiMainScreenCacheFreshForLanguage,
  selectorIsAiMainScreenRefetchDueAfterFinish,
} from '#/state/home/mainScreenSelectors';
import {selectorLanguage} from '#/state/language/languageSelectors';

import {
  getAiHomePanels,
  HOME_BANNER_PANEL_ID,
  HOME_RAIL_PANEL_ID,
  resetAiHomePanels,
} from '../recommendations/aiHomePanels';
import {useIsAnalyticsReady} from './useIsAnalyticsReady';

/** Since the app started: what earlier runs have reported is forgotten. */
const visits = {count: 0};

const getIds = (series: readonly {videoId: string}[]) => series.map(({videoId}) => videoId);

/** Reports each visit of the popular series: that they are shown, and which picks the viewer saw. */
export function usePopularSeriesScreenFocusEffect() {
  // Read once per mount, so the switch can't change in the middle of a visit.
  const [hasAiSeries] = useState(() => getAiRecommendationsConfig().enableMainScreen);
  const isFocused = useFocusAfterTabTransition();
  useShownReport(isFocused, hasAiSeries);
  useHomeViewReport(isFocused, hasAiSeries);
}

/** The service has answered for this viewer, or won't. */
function selectAreAiSeriesSettled(state: RootState) {
  const isFresh = selectorIsAiMainScreenCacheFreshForLanguage(state, selectorLanguage(state));
  // An error settles the matter as well as a fresh cache does; otherwise a failed request would
  // hold the section event back for good.
  return (
    !selectorAiMainScreenLoading(state) &&
    !selectorIsAiMainScreenRefetchDueAfterFinish(state) &&
    (isFresh || Boolean(selectorAiMainScreenError(state)))
  );
}

function useShownReport(isFocused: boolean, hasAiSeries: boolean) {
  const store = useAppStore();
  const isSettled = useAppSelector(selectAreAiSeriesSettled) || !hasAiSeries;
  const isReady = useIsAnalyticsReady() && isSettled;
  const isReported = useRef(false);
  useEffect(() => {
    // Losing focus arms the report again. While focus lasts, the ref stops a second event when
    // readiness drops and returns, for example during a refetch.
    if (!isFocused) isReported.current = false;
    if (!isFocused || !isReady || isReported.current) return;
    isReported.current = true;
    const state = store.getState();
    const popular = getIds(selectorAiPopularSeries(state));
    const banner = getIds(selectorAiCarouselSeries(state));
    AnalyticsModule.getInstance().logEvent('section_shown', {
      id: 'sub_popular',
      place: 'sub_popular',
      series: popular.join(','),
      banner_ai_series: banner.join(','),
      ai_result: popular.length + banner.length > 0 ? 'ai' : 'fallback',
      serving_config: selectorAiServingConfigGroup(state),
    });
  }, [isFocused, isReady, store]);
}

function useHomeViewReport(isFocused: boolean, hasAiSeries: boolean) {
  const dispatch = useAppDispatch();
  const store = useAppStore();

  function begin() {
    visits.count += 1;
    resetAiHomePanels();
  }
  function end() {
    const state = store.getState();
    // The panels must be read before the reset below, which cuts the seen picks down to those
    // still on screen.
    const panels = hasAiSeries
      ? getAiHomePanels({
          [HOME_BANNER_PANEL_ID]: getIds(selectorAiCarouselSeries(state)),
          [HOME_RAIL_PANEL_ID]: getIds(selectorAiPopularSeries(state)),
        })
      : [];
    const attributionToken = selectorAiMainScreenAttributionToken(state);
    // With no picks seen, the event goes out without panels and token. The visit's number makes
    // the key differ between visits: the third one sends view-home-page:visit:3.
    void dispatch(
      logAiUserEvent({
        eventType: 'view-home-page',
        ...(panels.length > 0 && {panels, ...(attributionToken && {attributionToken})}),
        attributes: selectorAiUserAttributes(state),
        dedupKey: `view-home-page:visit:${visits.count}`,
      }),
    );
    resetAiHomePanels();
  }

  // The ref keeps the functions of the first render, so the effect depends on focus alone and a
  // mere re-render doesn't end a visit. This holds as long as what they close over stays the same
  // for the life of the mount.
  const report = useRef({begin, end});
  useEffect(() => {
    if (!isFocused) return undefined;
    const {begin: beginVisit, end: endVisit} = report.current;
    beginVisit();
    // As the effect's cleanup, this runs both when focus is lost and when the screen unmounts.
    return endVisit;
  }, [isFocused]);
  useAppGoesBackground({activeCallback: begin, inactiveCallback: end, isActive: isFocused});
}
