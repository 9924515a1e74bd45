import {Image} from 'expo-image';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import Animated, {type SharedValue, useAnimatedStyle} from 'react-native-reanimated';

import PostersBg2 from '#/assets/pictures/PostersBg2.webp';
import {EFont} from '#/core/constants/enumerations/EFont';
import {EText} from '#/core/constants/enumerations/EText';
import {fontSize, horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {GradientView} from '#/ui/effects/GradientView';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {GradientText} from './GradientText';
import {getInitials, type LoaderReview} from './loaderReviews';
import {ReviewRating} from './ReviewRating';

type Props = {
  review: LoaderReview;
  index: number;
  /** The place of the card that shines. */
  opacityPosition: SharedValue<number>;
};

const NEIGHBOR_OPACITY = 0.45;
const QUOTE_STOPS = [
  {offset: 0, color: '#FFFFFF'},
  {offset: 1, color: '#FFFFFF', opacity: 0.86},
];

/** What a viewer says, on a pane of glass. */
export function ReviewCard({review: {textKey, author, rating}, index, opacityPosition}: Props) {
  const {t} = useTranslation();
  const {quote, ...styles} = useStyles(createStyles);
  const shining = useAnimatedStyle(() => ({
    opacity: 1 - (1 - NEIGHBOR_OPACITY) * Math.min(Math.abs(index - opacityPosition.value), 1),
  }));
  return (
    <Animated.View style={[styles.card, shining]}>
      <Image source={PostersBg2} alt="" contentFit="cover" blurRadius={24} style={StyleSheet.absoluteFill} />
      <GradientView colors={GLASS} style={StyleSheet.absoluteFill} />
      <ReviewRating rating={rating} />
      <GradientText
        segments={[{text: t(textKey), isAccent: false}]}
        font={EFont.AlbertSansMedium}
        stops={QUOTE_STOPS}
        isCentred={false}
        {...quote}
      />
      <View style={styles.author}>
        <GradientView colors={GOLD} style={styles.avatar}>
          <CustomText text={getInitials(author)} type={EText.SmallCaptionBold} color={theme.textInverse} />
        </GradientView>
        <View>
          <CustomText text={author} type={EText.Caption2SemiBold} color={theme.textOnColor} />
          <CustomText
            text={t('onboardingLoaderReviewSource')}
            type={EText.Caption4Regular}
            color={theme.textOverlaySecondary}
          />
        </View>
      </View>
    </Animated.View>
  );
}

const GLASS = ['rgba(40, 32, 84, 0.82)', 'rgba(16, 14, 32, 0.9)'];
const GOLD = ['#FFF1C9', '#F2CF7D', '#C9913D'];

const createStyles = () => ({
  quote: {fontSize: fontSize(16), lineHeight: fontSize(22)},
  ...StyleSheet.create({
    card: {
      width: horizontalScale(294),
      minHeight: verticalScale(164),
      gap: verticalScale(12),
      paddingTop: verticalScale(26),
      paddingBottom: verticalScale(24),
      paddingHorizontal: horizontalScale(24),
      borderTopWidth: 1,
      borderColor: 'rgba(255, 255, 255, 0.14)',
      borderRadius: moderateScale(20),
      boxShadow: '0 12px 32px rgba(0, 0, 0, 0.45)',
      overflow: 'hidden',
    },
    author: {flexDirection: 'row', alignItems: 'center', gap: horizontalScale(8), marginTop: 'auto'},
    avatar: {
      width: moderateScale(28),
      height: moderateScale(28),
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderColor: 'rgba(255, 242, 204, 0.6)',
      borderRadius: moderateScale(14),
    },
  }),
});
