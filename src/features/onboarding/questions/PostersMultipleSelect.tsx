import {StyleSheet} from 'react-native';
import Animated, {FadeIn} from 'react-native-reanimated';

import {horizontalScale, moderateScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {PosterImage} from '#/ui/media/PosterImage';
import {useStyles} from '#/ui/styles/useStyles';

import {toSlug} from './picks';

type Props = {
  value: string;
  title: string;
  posterUrl: string;
  index: number;
  isSelected: boolean;
  onPress: () => void;
};

export function PostersMultipleSelect({value, title, posterUrl, index, isSelected, onPress}: Props) {
  const styles = useStyles(createStyles);
  return (
    <Animated.View entering={FadeIn.delay(index * 25)}>
      <PressableScale
        testID={`ob_poster_${toSlug(value)}`}
        accessibilityLabel={title}
        accessibilityState={{selected: isSelected}}
        focusRingRadius={styles.tile.borderRadius}
        style={[styles.tile, isSelected && styles.selected]}
        onPress={onPress}
      >
        <PosterImage uri={posterUrl} style={styles.picture} />
      </PressableScale>
    </Animated.View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    tile: {
      width: horizontalScale(48),
      height: horizontalScale(69),
      borderWidth: 3,
      borderColor: 'transparent',
      borderRadius: moderateScale(24),
    },
    selected: {borderColor: theme.textAccentSecondary},
    picture: {
      width: horizontalScale(48) - 6,
      height: horizontalScale(69) - 6,
      borderRadius: moderateScale(21),
    },
  });
