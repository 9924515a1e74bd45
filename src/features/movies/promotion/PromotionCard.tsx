import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';

import {type MoviePromotionConfig} from '#/analytics/remoteConfig/configRecords';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useClipPlayer} from '#/features/playback/clip/useClipPlayer';
import {VideoPicture} from '#/features/playback/engine/VideoPicture';
import {useIsAppActive} from '#/platform/appState/useIsAppActive';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {hapticFeedbackLight} from '#/platform/haptics/hapticFeedback';
import {selectorIsBytePlusInitialized} from '#/state/app/appSelectors';
import {type TranslationKey} from '#/translations/TranslationKey';
import {Button} from '#/ui/controls/Button';
import {PressableScale} from '#/ui/controls/PressableScale';
import {SoundButton} from '#/ui/controls/SoundButton';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {GradientView} from '#/ui/effects/GradientView';
import {PosterImage} from '#/ui/media/PosterImage';
import {durations} from '#/ui/motion/motion';
import {radii, spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

type Props = {
  promotion: MoviePromotionConfig;
  onPlay: () => void;
  /** In seconds of the trailer. */
  onTime: (seconds: number, end: number) => void;
};

/** The trailer over its poster, with a line about the movie. */
export function PromotionCard({promotion, onPlay, onTime}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const {isLinkEnabled, btnText, movieText, videoUrl, posterUrl, isOrganicOnly} = promotion;
  const {width, height} = useDimensions();
  const styles = useStyles(createStyles, width, height, isOrganicOnly);
  const [isMuted, setIsMuted] = useState(true);
  const isAppActive = useIsAppActive();
  const isEngineReady = useAppSelector(selectorIsBytePlusInitialized);
  const {slot, isMoving} = useClipPlayer({
    clip: {url: videoUrl},
    canPlay: isEngineReady && isAppActive,
    isMuted,
    isLooping: true,
    onTime,
    onFailed(error) {
      const message = error instanceof Error ? error.message : String(error);
      const failure = Object.assign(new Error(message), {name: 'MoviePromotionVideoPlayerError'});
      crashReporter.recordError(failure, ErrorIds.moviePromotionVideoPlayerError);
    },
  });
  return (
    <View>
      <PressableScale
        testID="movie_promotion_card"
        accessibilityLabel={movieText}
        disabled={!isLinkEnabled}
        activeScale={1}
        focusRingRadius={styles.card.borderRadius}
        onPress={onPlay}
      >
        <GradientView colors={FRAME} style={styles.card}>
          <View style={styles.picture}>
            <VideoPicture slot={slot} fit="cover" style={StyleSheet.absoluteFill} />
            <Animated.View style={[StyleSheet.absoluteFill, fading, {opacity: isMoving ? 0 : 1}]}>
              <PosterImage uri={posterUrl} style={StyleSheet.absoluteFill} />
            </Animated.View>
            <GradientView colors={SHADE} style={styles.shade} />
          </View>
        </GradientView>
      </PressableScale>
      <SoundButton
        testID="movie_promotion_sound_btn"
        isMuted={isMuted}
        hitSlop={13}
        addStyles={styles.sound}
        onPress={() => {
          hapticFeedbackLight();
          setIsMuted(!isMuted);
        }}
      />
      <View style={styles.texts}>
        <View style={styles.line}>
          <CustomText
            text={movieText}
            type={EText.Title3Bold}
            color={theme.textOnColor}
            addStyles={styles.lineText}
          />
        </View>
        {isLinkEnabled && (
          <Button
            testID="movie_promotion_play_btn"
            // Configuration names the text.
            text={t(btnText as TranslationKey)}
            addStyles={styles.button}
            onPress={onPlay}
          />
        )}
      </View>
    </View>
  );
}

const FRAME = ['rgba(255, 255, 255, 0.45)', 'rgba(255, 255, 255, 0.08)'];
const SHADE = ['rgba(4, 4, 5, 0)', 'rgba(4, 4, 5, 0.9)'];
const FRAME_WIDTH = 1;
/** In it an upright card has no room for its texts. */
const LOW_WINDOW = 480;

const fading = {transitionProperty: 'opacity', transitionDuration: durations.slow} as const;

function createStyles(windowWidth: number, windowHeight: number, isOrganicOnly: boolean) {
  const height = windowHeight * 0.67;
  const longest = height * (windowHeight < LOW_WINDOW ? 16 / 9 : 0.75);
  const width = Math.min(windowWidth - horizontalScale(48), longest);
  const radius = moderateScale(radii.large);
  const edge = horizontalScale(12);
  return StyleSheet.create({
    card: {width, height, padding: FRAME_WIDTH, borderRadius: radius},
    picture: {flex: 1, borderRadius: radius - FRAME_WIDTH, overflow: 'hidden', backgroundColor: '#000000'},
    shade: {position: 'absolute', left: 0, right: 0, bottom: 0, height: isOrganicOnly ? '20%' : '40%'},
    sound: {position: 'absolute', top: edge, right: edge, padding: horizontalScale(13)},
    texts: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: verticalScale(spacing.screen),
      alignItems: 'center',
      gap: verticalScale(spacing.medium),
      paddingHorizontal: horizontalScale(spacing.screen),
      pointerEvents: 'box-none',
    },
    // Not on the text itself: there Android doesn't heed it.
    line: {pointerEvents: 'none'},
    lineText: {textAlign: 'center'},
    button: {maxWidth: horizontalScale(345)},
  });
}
