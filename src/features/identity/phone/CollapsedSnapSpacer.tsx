import {useBottomSheetInternal} from '@gorhom/bottom-sheet';
import Animated, {useAnimatedStyle} from 'react-native-reanimated';

/** As high as what lies below the screen while the sheet isn't all up: the end of its list stays in reach. */
export function CollapsedSnapSpacer() {
  const {animatedPosition, animatedDetentsState} = useBottomSheetInternal();
  const style = useAnimatedStyle(() => {
    const highest = animatedDetentsState.get().highestDetentPosition ?? 0;
    return {height: Math.max(0, animatedPosition.get() - highest)};
  });
  return <Animated.View style={style} />;
}
