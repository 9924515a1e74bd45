import {StyleSheet, View} from 'react-native';

import {PlayIcon} from '#/assets/icons/PlayIcon';
import {moderateScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {type CellLayerProps} from '#/features/player/cell/CellLayer';
import {useIsBlockedByModal} from '#/navigation/modals/useIsBlockedByModal';
import {useFocusAfterTabTransition} from '#/navigation/tabs/useFocusAfterTabTransition';
import {selectorExploreIsPaused} from '#/state/discovery/exploreSelectors';
import {useStyles} from '#/ui/styles/useStyles';

const getIconSize = () => moderateScale(74);

/** Only the viewer's own pause shows. */
export function PauseMarkLayer({controls}: CellLayerProps) {
  const {paused, isInViewport, showPoster, isBuffering, loadError} = controls;
  const iconSize = useStyles(getIconSize);
  const isFocused = useFocusAfterTabTransition();
  const isFeedResting = useAppSelector(selectorExploreIsPaused);
  const isCovered = useIsBlockedByModal() || !isFocused;
  const isWaiting = showPoster || isBuffering || loadError !== null;
  if (!paused || !isInViewport || isFeedResting || isCovered || isWaiting) return null;
  return (
    <View style={styles.cover} testID="explore_pause_mark">
      <PlayIcon width={iconSize} color={theme.iconOnColor} opacity={0.5} />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
    pointerEvents: 'none',
  },
});
