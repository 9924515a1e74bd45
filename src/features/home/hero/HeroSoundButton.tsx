import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {SoundButton} from '#/ui/controls/SoundButton';
import {useStyles} from '#/ui/styles/useStyles';

import {getDetailsBottom} from './carouselItemStyles';
import {type HeroLayout} from './heroLayout';
import {useBannerSound} from './useBannerSound';

const BANNER_SOUND_INSET = 24;

type Props = {scrolled: SharedValue<number>; layout: HeroLayout; squareMode: boolean};

/** One for all clips: it stays while they are swiped, and leaves with the list's scrolling. */
export function HeroSoundButton({scrolled, layout, squareMode}: Props) {
  const {isMuted, toggleSound} = useBannerSound();
  const place = useStyles(createPlace, layout, squareMode);
  const fadeStyle = useAnimatedStyle(() => ({
    opacity: interpolate(scrolled.value, [0, 100], [1, 0], Extrapolation.CLAMP),
  }));
  return (
    <Animated.View style={[place, fadeStyle]}>
      <SoundButton
        look="refresh"
        isMuted={isMuted}
        testID={isMuted ? 'top_banner_sound_off_btn' : 'top_banner_sound_on_btn'}
        onPress={toggleSound}
      />
    </Animated.View>
  );
}

const createPlace = (layout: HeroLayout, squareMode: boolean) =>
  ({
    position: 'absolute',
    right: horizontalScale(BANNER_SOUND_INSET),
    bottom: getDetailsBottom(layout, squareMode) + verticalScale(8),
  }) as const;
