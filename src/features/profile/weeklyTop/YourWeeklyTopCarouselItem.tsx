import {StyleSheet, View} from 'react-native';
import Animated, {interpolate, type SharedValue, useAnimatedStyle} from 'react-native-reanimated';

import {PlayIcon} from '#/assets/icons/PlayIcon';
import {horizontalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {PressableScale} from '#/ui/controls/PressableScale';
import {ViewWithInnerBorder} from '#/ui/effects/ViewWithInnerBorder';
import {PosterImage} from '#/ui/media/PosterImage';
import {useStyles} from '#/ui/styles/useStyles';

import {getDeckCardSize} from './deck';

type Props = {
  item: SeriesCard;
  /** Relative to the middle, in cards. */
  position: SharedValue<number>;
  index: number;
  /** It lies in the middle. */
  isActive: boolean;
  onPress: () => void;
};

export function YourWeeklyTopCarouselItem({item, position, index, isActive, onPress}: Props) {
  const styles = useStyles(createStyles);
  const play = useAnimatedStyle(() => ({
    opacity: interpolate(position.value, [-1, -0.4, 0, 0.4, 1], [0, 0, 1, 0, 0]),
  }));
  return (
    <View style={fixed.slot}>
      <PressableScale
        testID={`profile_weekly_top_item_${isActive ? 'active_' : ''}${index + 1}`}
        accessibilityLabel={item.name}
        disabled={!isActive}
        // The deck itself is the keyboard's stop.
        focusEnabled={false}
        style={styles.card}
        onPress={onPress}
      >
        <ViewWithInnerBorder borderColor={theme.borderMainTertiary} borderRadius={4}>
          <PosterImage uri={item.coverUrl} blurHash={item.coverBlurHash} style={styles.poster} />
        </ViewWithInnerBorder>
        <Animated.View style={[fixed.layer, play]}>
          <View style={styles.play}>
            <PlayIcon width={styles.playIcon.width} color={theme.iconOnColor} />
          </View>
        </Animated.View>
      </PressableScale>
    </View>
  );
}

const fixed = StyleSheet.create({
  slot: {flex: 1, alignItems: 'center', pointerEvents: 'box-none'},
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});

const createStyles = () => {
  const size = getDeckCardSize();
  return StyleSheet.create({
    card: {...size, borderRadius: 4, overflow: 'hidden', backgroundColor: theme.bgSecondary},
    poster: size,
    play: {
      alignItems: 'center',
      justifyContent: 'center',
      width: horizontalScale(56),
      height: horizontalScale(56),
      paddingLeft: 2,
      borderWidth: 1,
      borderColor: theme.borderWhite40,
      borderRadius: horizontalScale(28),
      backgroundColor: 'rgba(0, 0, 0, 0.45)',
    },
    playIcon: {width: horizontalScale(38)},
  });
};
