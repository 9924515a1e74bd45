import {type Ref} from 'react';
import {StyleSheet} from 'react-native';

import {PauseIcon} from '#/assets/icons/PauseIcon';
import {PlayIcon} from '#/assets/icons/PlayIcon';
import {horizontalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {type FocusHandle, PressableScale} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';

import {iconShadow} from './iconShadow';

type Props = {
  ref?: Ref<FocusHandle>;
  paused: boolean;
  /** A button that waits out of sight takes the focus once it is seen. */
  autoFocus?: boolean;
  onPress: () => void;
};

export function PlayerPlayPauseButton({ref, paused, autoFocus = true, onPress}: Props) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const label = paused ? 'player_play_btn' : 'player_pause_btn';
  return (
    <PressableScale
      ref={ref}
      testID={label}
      accessibilityLabel={label}
      autoFocus={autoFocus}
      hitSlop={10}
      style={iconShadow}
      onPress={onPress}
    >
      {paused ? (
        <PlayIcon {...styles.play} color={theme.iconPrimary} />
      ) : (
        <PauseIcon {...styles.pause} color={theme.iconPrimary} />
      )}
    </PressableScale>
  );
}

const createStyles = () =>
  StyleSheet.create({
    play: {width: horizontalScale(39), height: horizontalScale(41)},
    pause: {width: horizontalScale(36), height: horizontalScale(41)},
  });
