import {Image} from 'expo-image';
import {StyleSheet} from 'react-native';
import Animated, {type SharedValue, useAnimatedStyle} from 'react-native-reanimated';

import PostersBg2 from '#/assets/pictures/PostersBg2.webp';
import {EFont} from '#/core/constants/enumerations/EFont';
import {fontSize, horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {GradientView} from '#/ui/effects/GradientView';
import {useStyles} from '#/ui/styles/useStyles';

import {GradientText} from './GradientText';

type Props = {
  text: string;
  index: number;
  /** The place of the card that shines. */
  opacityPosition: SharedValue<number>;
};

const NEIGHBOR_OPACITY = 0.45;
const QUOTE_STOPS = [
  {offset: 0, color: '#FFFFFF'},
  {offset: 1, color: '#FFFFFF', opacity: 0.86},
];

/** What watching is like, on a pane of glass. */
export function ReviewCard({text, index, opacityPosition}: Props) {
  const {quote, card} = useStyles(createStyles);
  const shining = useAnimatedStyle(() => ({
    opacity: 1 - (1 - NEIGHBOR_OPACITY) * Math.min(Math.abs(index - opacityPosition.value), 1),
  }));
  return (
    <Animated.View style={[card, shining]}>
      <Image source={PostersBg2} alt="" contentFit="cover" blurRadius={24} style={StyleSheet.absoluteFill} />
      <GradientView colors={GLASS} style={StyleSheet.absoluteFill} />
      <GradientText
        segments={[{text, isAccent: false}]}
        font={EFont.AlbertSansMedium}
        stops={QUOTE_STOPS}
        {...quote}
      />
    </Animated.View>
  );
}

const GLASS = ['rgba(40, 32, 84, 0.82)', 'rgba(16, 14, 32, 0.9)'];

const createStyles = () => ({
  quote: {fontSize: fontSize(20), lineHeight: fontSize(27)},
  ...StyleSheet.create({
    card: {
      width: horizontalScale(294),
      minHeight: verticalScale(164),
      justifyContent: 'center',
      paddingVertical: verticalScale(24),
      paddingHorizontal: horizontalScale(24),
      borderTopWidth: 1,
      borderColor: 'rgba(255, 255, 255, 0.14)',
      borderRadius: moderateScale(20),
      boxShadow: '0 12px 32px rgba(0, 0, 0, 0.45)',
      overflow: 'hidden',
    },
  }),
});
