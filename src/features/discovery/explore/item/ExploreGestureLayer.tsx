import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {verticalScale} from '#/core/scaling/scaling';
import {type CellLayerProps} from '#/features/player/cell/CellLayer';
import {PlayerGestureContainer} from '#/features/player/gestures/PlayerGestureContainer';
import {usePlayerKeyboardControls} from '#/features/player/keyboard/usePlayerKeyboardControls';
import {useFocusAfterTabTransition} from '#/navigation/tabs/useFocusAfterTabTransition';
import {useStyles} from '#/ui/styles/useStyles';

const getBadgeTop = (inset: number) => inset + verticalScale(16);

/** A tap pauses the clip and lets it go on, as the keyboard does. */
export function ExploreGestureLayer({controls}: CellLayerProps) {
  const {paused, isSilent, isInViewport, progress, seek, setPaused, holdSpeed} = controls;
  const isFocused = useFocusAfterTabTransition();
  const badgeTop = useStyles(getBadgeTop, useSafeAreaInsets().top);
  const toggle = () => setPaused(!paused && !isSilent);
  usePlayerKeyboardControls({
    isInViewport: isInViewport && isFocused,
    progress,
    togglePaused: toggle,
    seek,
    setShowControls: () => {},
    resetControlsTimer: () => {},
  });
  return (
    <PlayerGestureContainer
      isPaused={paused}
      singleTap={toggle}
      doubleTap={toggle}
      holdSpeed={holdSpeed}
      hideControls={() => {}}
      speedIndicatorPosition="top"
      speedIndicatorTopOffset={badgeTop}
    />
  );
}
