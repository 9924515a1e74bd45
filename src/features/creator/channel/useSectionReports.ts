import {useEffect, useEffectEvent, useState} from 'react';
import {type LayoutChangeEvent} from 'react-native';
import {useIsFocused} from '@react-navigation/native';
import {type SharedValue, useAnimatedReaction} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useNavigationBarInset} from '#/ui/dimensions/useNavigationBarInset';

/** In points: the sections are looked at each time that the page has moved so far. */
const SCROLL_STEP = 40;

/**
 * Tells once a visit of each section that comes into view. `counts` are those of the sections' series; the result makes
 * the props for the view around a section.
 */
export function useSectionReports<Section extends string>(
  scrollY: SharedValue<number>,
  contentTop: number,
  counts: Record<Section, number>,
) {
  const viewHeight = useDimensions().height - contentTop - useNavigationBarInset().bottomInset;
  const isFocused = useIsFocused();
  const [layouts] = useState(() => new Map<Section, {top: number; bottom: number}>());
  const [reported] = useState(() => new Set<Section>());

  function look(offset: number) {
    if (!isFocused) return;
    for (const [section, place] of layouts) {
      const isInView = place.top < offset + viewHeight && place.bottom > offset;
      if (!isInView || counts[section] === 0 || reported.has(section)) continue;
      reported.add(section);
      AnalyticsModule.getInstance().logEvent('kelvoran_section_shown', {
        section,
        items_count: counts[section],
      });
    }
  }
  const beginVisit = useEffectEvent(() => {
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
