import {useEffect, useRef} from 'react';

import {deviceEvents} from '#/platform/deviceEvents/deviceEvents';
import {type FocusHandle} from '#/ui/controls/PressableScale';

const FOCUS_TABS_EVENT = 'qv:focusBottomTabs';

/** Collects the items' handles, so that a key can bring the focus to the active one. */
export function useFocusActiveTabShortcut(activeIndex: number) {
  const items = useRef<(FocusHandle | null)[]>([]);
  useEffect(
    () =>
      deviceEvents.subscribe(FOCUS_TABS_EVENT, () =>
        items.current[activeIndex]?.focus({leaveTouchMode: true}),
      ),
    [activeIndex],
  );
  return (index: number) => (handle: FocusHandle | null) => {
    items.current[index] = handle;
  };
}
