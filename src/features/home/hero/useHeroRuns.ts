import {useState} from 'react';
import {type SharedValue, useAnimatedReaction} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

import {useAppSelector} from '#/core/store/hooks';
import {useIsBlockedByModal} from '#/navigation/modals/useIsBlockedByModal';
import {useFocusAfterTabTransition} from '#/navigation/tabs/useFocusAfterTabTransition';
import {useIsAppActive} from '#/platform/appState/useIsAppActive';
import {selectorIsSplashScreenHidden, selectorIsTabBarVisible} from '#/state/app/appSelectors';

/** From here on the cover has taken the clip's place. */
const SCROLLED_AWAY = 100;

/** Whether the viewer looks at the hero: only then it plays and moves on. */
export function useHeroRuns(scrolled: SharedValue<number>) {
  const [isScrolledAway, setIsScrolledAway] = useState(false);
  useAnimatedReaction(
    () => scrolled.value >= SCROLLED_AWAY,
    (isAway, wasAway) => {
      if (isAway !== wasAway) scheduleOnRN(setIsScrolledAway, isAway);
    },
  );
  const isFocused = useFocusAfterTabTransition();
  const isBlocked = useIsBlockedByModal();
  const isAppActive = useIsAppActive();
  // Some sheets hide the bar to cover the tabs.
  const isUncovered = useAppSelector(
    state => selectorIsTabBarVisible(state) && selectorIsSplashScreenHidden(state),
  );
  return isFocused && isAppActive && isUncovered && !isBlocked && !isScrolledAway;
}
