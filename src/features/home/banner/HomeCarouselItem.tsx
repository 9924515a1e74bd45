import {StyleSheet, View} from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

import {PlayIconBanner} from '#/assets/icons/PlayIconBanner';
import {theme} from '#/core/theme/theme';
import {BulletPoster} from '#/features/catalogue/cards/BulletPoster';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {PressableScale} from '#/ui/controls/PressableScale';
import {ViewWithInnerBorder} from '#/ui/effects/ViewWithInnerBorder';
import {PosterImage} from '#/ui/media/PosterImage';

import {type BannerLayout} from './bannerLayout';

const PLAY_ICON = 92;
const PLAY_ICON_SHARE = 0.4;

type Props = {
  item: SeriesCard;
  poster: BannerLayout['poster'];
  /** How far the slide is from the middle, in slides. */
  animationValue: SharedValue<number>;
  testID: string;
  onPress: () => void;
};

/** One slide of the banner carousel. */
export function HomeCarouselItem({item, poster, animationValue, testID, onPress}: Props) {
  const {width, height, borderRadius} = poster;
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(animationValue.value, [-1, 0, 1], [0.7, 1, 0.7], Extrapolation.EXTEND),
  }));
  return (
    <Animated.View style={[styles.slot, fade]}>
      <PressableScale
        testID={testID}
        accessibilityLabel={item.name}
        // The carousel around it has the keyboard's focus.
        focusEnabled={false}
        focusRingRadius={borderRadius}
        hoverOpacity={1}
        style={[styles.frame, poster]}
        onPress={onPress}
      >
        <ViewWithInnerBorder borderColor={theme.bgPlayerTertiary} borderRadius={borderRadius}>
          <PosterImage uri={item.coverUrl} blurHash={item.coverBlurHash} style={{width, height}} />
        </ViewWithInnerBorder>
        <View style={styles.play}>
          <PlayIconBanner width={Math.min(PLAY_ICON, width * PLAY_ICON_SHARE)} color={theme.textWhite80} />
        </View>
        <BulletPoster item={item} coverWidth={width} badgeSize="large" />
      </PressableScale>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  slot: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  frame: {overflow: 'hidden'},
  play: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
