import {Image} from 'expo-image';
import {useTranslation} from 'react-i18next';
import {ScrollView, StyleSheet, View} from 'react-native';
import Animated, {cubicBezier} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import PostersBg2 from '#/assets/pictures/PostersBg2.webp';
import {EFont} from '#/core/constants/enumerations/EFont';
import {EText} from '#/core/constants/enumerations/EText';
import {fontSize, horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {isLowWindow} from '#/features/postplay/isLowWindow';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {GradientView} from '#/ui/effects/GradientView';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {atMoments} from '../keyframes';
import {useCurtainRun} from '../useCurtainRun';
import {GradientText} from './GradientText';
import {LoaderBenefits} from './LoaderBenefits';
import {LoaderProgress} from './LoaderProgress';
import {ReviewsCarousel} from './ReviewsCarousel';
import {parseTitleSegments} from './titleSegments';

const INTRO_DELAY = 300;
const PROGRESS_DURATION = 10_000;
const TIMES = {
  prepares: 600,
  handsOver: INTRO_DELAY + PROGRESS_DURATION,
  lowers: INTRO_DELAY + PROGRESS_DURATION + 400,
};
const INTRO_DURATION = 800;
const INTRO = {
  ...atMoments(INTRO_DURATION, [
    [0, {opacity: 0, transform: [{translateY: 16}]}],
    [INTRO_DURATION, {opacity: 1, transform: [{translateY: 0}]}],
  ]),
  animationDelay: INTRO_DELAY,
  animationTimingFunction: cubicBezier(0.16, 1, 0.3, 1),
};

const EYEBROW_STOPS = [
  {offset: 0, color: '#F2CF7D', opacity: 0.6},
  {offset: 0.5, color: '#FFF1C9'},
  {offset: 1, color: '#F2CF7D', opacity: 0.6},
];
const TITLE_STOPS = [
  {offset: 0, color: '#FFFFFF'},
  {offset: 1, color: '#FFFFFF', opacity: 0.82},
];
const TITLE_ACCENT_STOPS = [
  {offset: 0, color: '#FFF1C9'},
  {offset: 0.55, color: '#F2CF7D'},
  {offset: 1, color: '#C9913D'},
];
const TITLE_GLOW = {color: 'rgba(242, 191, 89, 0.22)', radius: 24};

/** The curtain with what watching is like. */
export function ReviewsLoadingModal({isFull}: {isFull: boolean}) {
  useCurtainRun(TIMES);
  const {t} = useTranslation();
  const {width, height} = useDimensions();
  const {top, bottom} = useSafeAreaInsets();
  const {eyebrow, title, ...styles} = useStyles(createStyles, top, bottom, isLowWindow(height));
  return (
    <View style={styles.root}>
      <Image source={PostersBg2} alt="" contentFit="cover" style={StyleSheet.absoluteFill} />
      <GradientView colors={SHADE} style={StyleSheet.absoluteFill} />
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Animated.View style={[styles.header, INTRO]}>
          <GradientText
            segments={[{text: t('onboardingLoaderEyebrow'), isAccent: false}]}
            font={EFont.Caption5SemiBold}
            stops={EYEBROW_STOPS}
            {...eyebrow}
          />
          <GradientText
            segments={parseTitleSegments(t('onboardingLoaderTitle'))}
            font={EFont.AlbertSansExtraBold}
            stops={TITLE_STOPS}
            accentStops={TITLE_ACCENT_STOPS}
            glow={TITLE_GLOW}
            {...title}
          />
        </Animated.View>
        <View style={styles.spacer} />
        <ReviewsCarousel width={width} />
        <View style={styles.bottom}>
          <CustomText text="Lumvexa" type={EText.Title1ExtraBold} color={theme.textOnColor} />
          <View style={styles.progress}>
            <LoaderProgress startsAfter={INTRO_DELAY} duration={PROGRESS_DURATION} isFull={isFull} />
          </View>
          <LoaderBenefits />
          <CustomText
            text={t('onboardingLoaderFootnote')}
            type={EText.Caption4Regular}
            color={theme.textOverlaySecondary}
            addStyles={styles.footnote}
          />
        </View>
      </ScrollView>
    </View>
  );
}

const SHADE = ['rgba(4, 4, 5, 0.72)', 'rgba(4, 4, 5, 0.6)', 'rgba(4, 4, 5, 0.96)', '#040405'];

/** A low window has room down to the bar, the rest scrolls. */
const createStyles = (safeTop: number, safeBottom: number, isLow: boolean) => ({
  eyebrow: {fontSize: fontSize(13), lineHeight: fontSize(18), letterSpacing: 0.6},
  title: {fontSize: fontSize(32), lineHeight: fontSize(38)},
  ...StyleSheet.create({
    root: {flex: 1, backgroundColor: theme.bgPrimary},
    content: {
      flexGrow: 1,
      paddingTop: safeTop + verticalScale(isLow ? 12 : 56),
      paddingBottom: safeBottom + verticalScale(24),
      overflow: 'hidden',
    },
    header: {
      width: isLow ? '100%' : moderateScale(295),
      alignSelf: 'center',
      alignItems: 'center',
      gap: verticalScale(isLow ? 4 : 14),
    },
    spacer: {flex: 1, minHeight: verticalScale(16)},
    bottom: {alignItems: 'center', marginTop: verticalScale(23)},
    progress: {marginTop: verticalScale(24)},
    footnote: {maxWidth: horizontalScale(311), marginTop: verticalScale(24), textAlign: 'center'},
  }),
});
