import {useLayoutEffect} from 'react';
import {useIsFocused} from '@react-navigation/native';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {dispatch, getState} from '#/core/store/appStore';
import {
  selectorIsKelvoranLinkLandingPending,
  selectorKelvoranSeries,
  selectorKelvoranTabEntryPlace,
} from '#/state/creator/kelvoranSelectors';
import {clearKelvoranTabEntry} from '#/state/creator/kelvoranSlice';

import {getKelvoranChannelSeries} from '../series/getKelvoranChannelSeries';
import {KELVORAN_TAB_ENTRY_PLACE} from '../series/kelvoranPlaces';

/** Where the viewer comes from counts for one visit. */
function takeEntryPlace() {
  const state = getState();
  const linked = selectorIsKelvoranLinkLandingPending(state) && KELVORAN_TAB_ENTRY_PLACE.deepLink;
  const place = selectorKelvoranTabEntryPlace(state) || linked || KELVORAN_TAB_ENTRY_PLACE.topTabs;
  dispatch(clearKelvoranTabEntry());
  return place;
}

/** Tells of each visit to the channel. One that was empty is read again. */
export function useChannelVisits() {
  const isFocused = useIsFocused();
  // Before the sections tell of themselves.
  useLayoutEffect(() => {
    if (!isFocused) return;
    const place = takeEntryPlace();
    if (selectorKelvoranSeries(getState()).length === 0) void dispatch(getKelvoranChannelSeries());
    AnalyticsModule.getInstance().logEvent('section_shown', {id: 'sub_kelvoran', place});
  }, [isFocused]);
}
