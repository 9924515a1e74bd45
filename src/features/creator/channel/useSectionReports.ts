import {useEffect, useEffectEvent, useState} from 'react';
import {type LayoutChangeEvent} from 'react-native';
import {useIsFocused} from '@react-navigation/native';
import {type SharedValue, useAnimatedReaction} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {dispatch, getState} from '#/core/store/appStore';
import {
  selectorIsKelvoranLinkLandingPending,
  selectorKelvoranSeries,
  selectorKelvoranTabEntryPlace,
} from '#/state/creator/kelvoranSelectors';
import {clearKelvoranTabEntry} from '#/state/creator/kelvoranSlice';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';

import {getKelvoranChannelSeries} from '../series/getKelvoranChannelSeries';
import {KELVORAN_TAB_ENTRY_PLACE} from '../series/kelvoranPlaces';

/** In points: the sections are looked at each time that the page has moved so far. */
const SCROLL_STEP = 40;

/** Where the viewer comes from counts for one visit. */
function takeEntryPlace() {
  const state = getState();
  const linked = selectorIsKelvoranLinkLandingPending(state) && KELVORAN_TAB_ENTRY_PLACE.deepLink;
  const place = selectorKelvoranTabEntryPlace(state) || linked || KELVORAN_TAB_ENTRY_PLACE.topTabs;
  dispatch(clearKelvoranTabEntry());
  return place;
}

/**
 * Tells of each visit to the channel, and once a visit of each section that comes into view. `counts` are those of the
 * sections' series; the result makes the props for the view around a section.
 */
export function useSectionReports<Section extends string>(
  scrollY: SharedValue<number>,
  counts: Record<Section, number>,
) {
  const {height} = useDimensions();
  const isFocused = useIsFocused();
  const [layouts] = useState(() => new Map<Section, {top: number; bottom: number}>());
  const [reported] = useState(() => new Set<Section>());

  function look(offset: number) {
    if (!isFocused) return;
    for (const [section, {top, bottom}] of layouts) {
      const isInView = top < offset + height && bottom > offset;
      if (!isInView || counts[section] === 0 || reported.has(section)) continue;
      reported.add(section);
      AnalyticsModule.getInstance().logEvent('kelvoran_section_shown', {
        section,
        items_count: counts[section],
      });
    }
  }
  const beginVisit = useEffectEvent(() => {
    const place = takeEntryPlace();
    if (selectorKelvoranSeries(getState()).length === 0) void dispatch(getKelvoranChannelSeries());
    AnalyticsModule.getInstance().logEvent('section_shown', {id: 'sub_kelvoran', place});
    reported.clear();
    look(scrollY.get());
  });
  useEffect(() => {
    if (isFocused) beginVisit();
  }, [isFocused]);
  useAnimatedReaction(
    () => Math.round(scrollY.value / SCROLL_STEP),
    (step, previous) => {
      if (step !== previous) scheduleOnRN(look, step * SCROLL_STEP);
    },
  );

  return (section: Section) => ({
    onLayout({nativeEvent: {layout}}: LayoutChangeEvent) {
      layouts.set(section, {top: layout.y, bottom: layout.y + layout.height});
      look(scrollY.get());
    },
  });
}
