import {StyleSheet} from 'react-native';
import Animated from 'react-native-reanimated';
import {type EdgeInsets, useSafeAreaInsets} from 'react-native-safe-area-context';

import {verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {useRunAfterVerticalSwitch} from '#/features/playback/landscape/useRunAfterVerticalSwitch';
import {usePlayerControlsReveal} from '#/features/playback/presentation/usePlayerControlsReveal';
import {
  selectorIsDownloadOnboardingOverlayVisible,
  selectorIsHorizontalFormat,
} from '#/state/playback/playerSelectors';
import {useStyles} from '#/ui/styles/useStyles';

import {type CellLayerProps} from '../cell/CellLayer';
import {DownloadButton} from './DownloadButton';
import {useDownloadButtonPress} from './useDownloadButtonPress';

/** The button at the end of the player's top bar. */
export function DownloadLayer({cell: {series}, controls}: CellLayerProps) {
  const styles = useStyles(createStyles, useSafeAreaInsets());
  // The introduction draws the button itself.
  const isIntroduced = useAppSelector(selectorIsDownloadOnboardingOverlayVisible);
  const isHorizontal = useAppSelector(selectorIsHorizontalFormat);
  const reveal = usePlayerControlsReveal((controls.showControls || controls.showPoster) && !isIntroduced);
  const {handleDownloadPress} = useDownloadButtonPress(series);
  const pressUpright = useRunAfterVerticalSwitch(handleDownloadPress);
  if (!reveal.shouldRender) return null;
  return (
    <Animated.View
      pointerEvents={reveal.pointerEvents}
      style={[styles.corner, reveal.animatedStyle]}
      onLayout={reveal.onLayout}
    >
      <DownloadButton
        series={series}
        topOffset={styles.button.marginTop}
        isInView={controls.isInViewport}
        onPressOverride={isHorizontal ? pressUpright : undefined}
      />
    </Animated.View>
  );
}

const createStyles = ({top, right}: EdgeInsets) =>
  StyleSheet.create({
    corner: {position: 'absolute', top: 0, right},
    button: {marginTop: top + verticalScale(12)},
  });
