import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Animated from 'react-native-reanimated';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {EText} from '#/core/constants/enumerations/EText';
import {getContentSidePadding, horizontalScale, moderateScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {Navigation} from '#/navigation/Navigation';
import {Tabs} from '#/navigation/Navigators';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {type DimensionsInfo} from '#/ui/dimensions/DimensionsInfo';
import {GradientView} from '#/ui/effects/GradientView';
import {VisibilitySensor} from '#/ui/lists/VisibilitySensor';
import {useLoopsRun} from '#/ui/motion/useLoopsRun';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {ReelPicture} from './ReelPicture';

/** Of the design, whose sizes follow the card's width. */
const CARD = {width: 343, height: 264};
/** Of the window's height: the card is one of many things to see. Where it is lower it keeps its width. */
const MAX_SHARE = 0.45;
const GROUND = ['#2A2178', '#120B3A'];
const VISIBILITY_CHECK_DELAY_MS = 100;
const PLAY_DELAY_MS = 150;
const TURN_MS = 12_000;
const HEADLINE_MIN_FONT_SCALE = 0.7;

/** Invites to the feed of clips. */
export function ShortsPromoBanner({addStyles}: {addStyles?: StyleProp<ViewStyle>}) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles, useDimensions());
  const [isVisible, setIsVisible] = useState(false);

  function openFeed() {
    AnalyticsModule.getInstance().logEvent('section_shown', {
      place: 'main_banner',
      id: 'Explore',
    });
    Navigation.navigate({routeName: Tabs.ROOT, params: {screen: Tabs.EXPLORE}});
  }
  return (
    <VisibilitySensor delay={VISIBILITY_CHECK_DELAY_MS} onChange={setIsVisible}>
      <PressableScale
        testID="shorts_promo_banner"
        accessibilityLabel={t('shortsBannerButton')}
        focusRingRadius={Number(styles.card.borderRadius)}
        style={[styles.card, addStyles]}
        onPress={openFeed}
      >
        <GradientView colors={GROUND} style={StyleSheet.absoluteFill} />
        <View style={styles.reel}>{isVisible && <TurningReel size={Number(styles.reel.width)} />}</View>
        <View style={styles.content}>
          <View style={styles.badge}>
            <CustomText
              text={t('shortsBannerBadge')}
              type={EText.Caption2Bold}
              color={theme.textOnColor}
              addStyles={styles.badgeText}
            />
          </View>
          <View>
            <CustomText
              text={t('shortsBannerHeadline')}
              type={EText.LargeTitle2Bold}
              color={theme.textOnColor}
              numberOfLines={3}
              adjustsFontSizeToFit
              minimumFontScale={HEADLINE_MIN_FONT_SCALE}
              addStyles={styles.headline}
            />
            <CustomText
              text={t('shortsBannerSubtitle')}
              type={EText.CaptionMedium}
              color={theme.textGray80}
              addStyles={styles.subtitle}
            />
            <View style={styles.button}>
              <CustomText text={t('shortsBannerButton')} type={EText.SubHeadBold} color={theme.textOnColor} />
            </View>
          </View>
        </View>
      </PressableScale>
    </VisibilitySensor>
  );
}

function TurningReel({size}: {size: number}) {
  const isTurning = useLoopsRun();
  return (
    <Animated.View style={isTurning && turning}>
      <ReelPicture width={size} />
    </Animated.View>
  );
}

const turning = {
  animationName: {from: {transform: [{rotate: '0deg'}]}, to: {transform: [{rotate: '360deg'}]}},
  animationDuration: TURN_MS,
  animationDelay: PLAY_DELAY_MS,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const;

function createStyles({contentWidthWithoutRail, height}: DimensionsInfo) {
  const side = getContentSidePadding(contentWidthWithoutRail);
  const width = contentWidthWithoutRail - 2 * side;
  const scale = Math.min(width / CARD.width, (MAX_SHARE * height) / CARD.height);
  const textWidth = (170 * width) / CARD.width;
  const reelSize = 250 * scale;
  return StyleSheet.create({
    card: {
      width,
      minHeight: CARD.height * scale,
      marginHorizontal: side,
      marginBottom: 16 * scale,
      borderRadius: moderateScale(20),
      borderWidth: 1,
      borderColor: theme.borderMainTertiary,
      overflow: 'hidden',
    },
    reel: {position: 'absolute', right: -90 * scale, top: 7 * scale, width: reelSize, height: reelSize},
    content: {flexGrow: 1, justifyContent: 'space-between', gap: 8 * scale, padding: 20 * scale},
    badge: {
      alignSelf: 'flex-start',
      paddingHorizontal: 12 * scale,
      paddingVertical: 5 * scale,
      borderRadius: moderateScale(999),
      backgroundColor: theme.bgAccent,
    },
    badgeText: {letterSpacing: horizontalScale(0.6)},
    headline: {width: textWidth},
    subtitle: {width: textWidth, marginTop: 10 * scale},
    button: {
      alignSelf: 'flex-start',
      marginTop: 16 * scale,
      paddingHorizontal: 24 * scale,
      paddingVertical: moderateScale(6),
      borderRadius: moderateScale(8),
      borderWidth: 1,
      borderColor: theme.btnInActive,
    },
  });
}
