import {useEffect, useEffectEvent, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {Pressable, StyleSheet, View} from 'react-native';
import Animated, {
  Easing,
  FadeIn,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {scheduleOnRN} from 'react-native-worklets';

import {CrossIcon} from '#/assets/icons/CrossIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {type RecommendedSeries} from '#/core/records/RecommendedSeries';
import {CONTROL_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {clock} from '#/platform/clock/clock';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {GradientView} from '#/ui/effects/GradientView';
import {PosterImage} from '#/ui/media/PosterImage';
import {evenWhenReduced} from '#/ui/motion/springs';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {CardGlassButton} from '../cards/CardGlassButton';
import {CoverBackdrop} from '../picture/CoverBackdrop';
import {RecommendedSeriesPlayer} from '../preview/RecommendedSeriesPlayer';
import {RecommendationInfo} from './RecommendationInfo';

const GROWS_IN_MS = 450;
/** Who has waited so long for the video gets to see its poster. */
const GROWS_AFTER_MS = 1_500;
const CONTROLS_SHOW_MS = 3_500;
const FOOTER_BOTTOM = 36;
const FADE = ['rgba(0, 0, 0, 0.6)', 'rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.85)'];

export type CardFrame = {x: number; y: number; width: number; height: number};

type Props = {
  series: RecommendedSeries;
  counter: string;
  /** Of the card from which the trailer grows. */
  frame: CardFrame;
  progress: SharedValue<number>;
  /** Its time runs. */
  isReady: boolean;
  canPlay: boolean;
  isMuted: boolean;
  /** It shrinks back into its card. */
  isClosing: boolean;
  onClosed: () => void;
  place: string;
  onReady: () => void;
  onClose: () => void;
  onPlay: () => void;
  onMyList: () => void;
};

/** A series' trailer over the whole screen. A tap shows its controls. */
export function TrailerOverlay({
  series,
  counter,
  frame,
  progress,
  isReady,
  canPlay,
  isMuted,
  isClosing,
  onClosed,
  ...actions
}: Props) {
  const {t} = useTranslation();
  const {width, height, playerWidth} = useDimensions();
  const {top, bottom} = useSafeAreaInsets();
  const pictureWidth = Math.min(width, playerWidth);
  const styles = useStyles(createStyles, top, bottom, pictureWidth);
  const [hasControls, setHasControls] = useState(false);
  const [footerHeight, setFooterHeight] = useState(0);
  const expand = useSharedValue(0);
  const end = useEffectEvent(onClosed);
  const [isLate, setIsLate] = useState(false);
  const isRevealed = isReady || isLate;
  useEffect(() => clock.after(GROWS_AFTER_MS, () => setIsLate(true)), []);
  useEffect(() => {
    if (!isRevealed && !isClosing) return;
    const close = () => end();
    const timing = {duration: GROWS_IN_MS, easing: Easing.out(Easing.cubic), ...evenWhenReduced};
    expand.set(
      isClosing
        ? withTiming(0, timing, isFinished => isFinished && scheduleOnRN(close))
        : withTiming(1, timing),
    );
  }, [isRevealed, isClosing, expand]);
  useEffect(
    () => (hasControls ? clock.after(CONTROLS_SHOW_MS, () => setHasControls(false)) : undefined),
    [hasControls],
  );
  const {radius} = useStyles(getRadius);
  const growing = useAnimatedStyle(() => {
    const rest = 1 - expand.value;
    return {
      opacity: Math.min(expand.value / 0.6, 1),
      top: frame.y * rest,
      left: frame.x * rest,
      width: frame.width + (width - frame.width) * expand.value,
      height: frame.height + (height - frame.height) * expand.value,
      borderRadius: radius * rest,
    };
  });
  // The picture stays where it is while its frame grows.
  const staying = useAnimatedStyle(() => ({
    transform: [{translateX: -frame.x * (1 - expand.value)}, {translateY: -frame.y * (1 - expand.value)}],
  }));
  const running = useAnimatedStyle(() => ({transform: [{scaleX: progress.value}]}));
  return (
    <Animated.View
      style={[styles.frame, growing, !isRevealed && styles.hidden]}
      testID="post_play_trailer_overlay"
    >
      <Animated.View style={[{width, height}, staying]}>
        {pictureWidth < width && <CoverBackdrop uri={series.coverUrl} />}
        <View style={styles.picture}>
          <PosterImage
            uri={series.clearCover ?? series.coverUrl}
            hideSkeletonLoader
            style={StyleSheet.absoluteFill}
          />
          {series.episodeToPlay && (
            <RecommendedSeriesPlayer
              episode={series.episodeToPlay}
              canPlay={canPlay}
              isMuted={isMuted}
              height={height}
              subtitlesFooterHeight={hasControls ? footerHeight : 0}
              onPlaybackTime={actions.onReady}
              onFailed={actions.onClose}
            />
          )}
        </View>
        <Pressable
          testID="post_play_trailer"
          aria-label={series.name}
          style={StyleSheet.absoluteFill}
          onPress={() => setHasControls(!hasControls)}
        />
        {hasControls && !isClosing && (
          <Animated.View pointerEvents="box-none" entering={FadeIn.duration(200)} style={styles.controls}>
            <GradientView colors={FADE} locations={[0, 0.25, 0.55, 1]} style={styles.shade} />
            <View style={styles.header}>
              <CardGlassButton
                testID="post_play_trailer_close"
                accessibilityLabel={t('close')}
                size={36}
                onPress={actions.onClose}
              >
                <CrossIcon width={22} color={theme.iconPrimary} />
              </CardGlassButton>
              <CustomText text={counter} type={EText.CaptionBold} color={theme.textWhite80} />
            </View>
            <View
              style={styles.footer}
              onLayout={({nativeEvent}) =>
                setFooterHeight(nativeEvent.layout.height + bottom + verticalScale(FOOTER_BOTTOM + 12))
              }
            >
              <CustomText
                text={series.name}
                type={EText.LargeTitle2Bold}
                color={theme.textOnColor}
                numberOfLines={1}
                adjustsFontSizeToFit
                minimumFontScale={0.5}
              />
              <RecommendationInfo
                series={series}
                place={actions.place}
                onPlay={actions.onPlay}
                onMyList={actions.onMyList}
              />
            </View>
          </Animated.View>
        )}
        {!isClosing && (
          <View style={styles.track}>{isReady && <Animated.View style={[styles.time, running]} />}</View>
        )}
      </Animated.View>
    </Animated.View>
  );
}

const getRadius = () => ({radius: moderateScale(16)});

const createStyles = (top: number, bottom: number, pictureWidth: number) =>
  StyleSheet.create({
    frame: {position: 'absolute', overflow: 'hidden', backgroundColor: theme.bgPrimary},
    hidden: {pointerEvents: 'none'},
    picture: {width: pictureWidth, height: '100%', alignSelf: 'center'},
    controls: {...StyleSheet.absoluteFill},
    shade: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
    header: {
      position: 'absolute',
      top: top + verticalScale(12),
      right: horizontalScale(16),
      left: horizontalScale(16),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      pointerEvents: 'box-none',
    },
    footer: {
      position: 'absolute',
      bottom: bottom + verticalScale(FOOTER_BOTTOM),
      alignSelf: 'center',
      width: '100%',
      maxWidth: CONTROL_MAX_WIDTH,
      alignItems: 'center',
      gap: verticalScale(12),
      paddingHorizontal: horizontalScale(16),
      pointerEvents: 'box-none',
    },
    track: {
      position: 'absolute',
      bottom: bottom + verticalScale(16),
      alignSelf: 'center',
      width: pictureWidth - horizontalScale(32),
      height: 3,
      overflow: 'hidden',
      borderRadius: 2,
      backgroundColor: 'rgba(255, 255, 255, 0.2)',
      pointerEvents: 'none',
    },
    time: {...StyleSheet.absoluteFill, backgroundColor: theme.bgWhite, transformOrigin: 'left'},
  });
