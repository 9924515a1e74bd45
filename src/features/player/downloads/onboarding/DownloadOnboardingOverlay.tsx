import {useIsFocused} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {Pressable, StyleSheet, View} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Path, Svg} from 'react-native-svg';
import {scheduleOnRN} from 'react-native-worklets';

import {EText} from '#/core/constants/enumerations/EText';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {LocalStorage} from '#/core/storage/LocalStorage';
import {LocalStorageKeys} from '#/core/storage/LocalStorageKeys';
import {useAppDispatch} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useIsPlayerClearOfModals} from '#/features/playback/presentation/useIsPlayerClearOfModals';
import {useHardwareBackHandler} from '#/platform/back/useHardwareBackHandler';
import {setDownloadOnboardingOverlayVisible} from '#/state/playback/playerSlice';
import {touchTarget} from '#/ui/controls/touchTarget';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {FocusBlockView} from '#/ui/focus/FocusBlockView';
import {easeInOutQuad} from '#/ui/motion/easings';
import {durations} from '#/ui/motion/motion';
import {useLoopsRun} from '#/ui/motion/useLoopsRun';
import {ArrivalShield} from '#/ui/sheets/ArrivalShield';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {type PlayerOverlayProps} from '../../PlayerOverlay';
import {useHeldPlayer} from '../../useHeldPlayer';
import {DownloadButton} from '../DownloadButton';
import {useDownloadButtonPress} from '../useDownloadButtonPress';
import {buildCutoutPath, type Cutout} from './buildCutoutPath';
import {useDownloadOnboardingGate} from './useDownloadOnboardingGate';

/** Points once at the button for downloads. A series that began by itself goes on: the next one that is chosen waits. */
export function DownloadOnboardingOverlay({series, route: {startType}}: PlayerOverlayProps) {
  const {shouldHoldForOnboarding} = useDownloadOnboardingGate(series);
  const isClear = useIsPlayerClearOfModals();
  const isFocused = useIsFocused();
  const [stage, setStage] = useState<'waiting' | 'shown' | 'done'>('waiting');
  const isDue = shouldHoldForOnboarding && startType !== 'autoplay';
  if (stage === 'waiting' && isDue && isClear && isFocused) setStage('shown');
  return stage === 'shown' && <Pointer series={series} onClose={() => setStage('done')} />;
}

function Pointer({series, onClose}: {series: SeriesRecord; onClose: () => void}) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const dispatch = useAppDispatch();
  const {width, height} = useDimensions();
  const {top, right} = useSafeAreaInsets();
  const isFocused = useIsFocused();
  const isBobbing = useLoopsRun();
  const {buttonInset, ...styles} = useStyles(createStyles, top, right);
  const [cutout, setCutout] = useState<Cutout>();
  const opacity = useSharedValue(0);

  useHeldPlayer();
  useEffect(() => {
    dispatch(setDownloadOnboardingOverlayVisible(true));
    opacity.set(withTiming(1, {duration: durations.standard}));
    return () => void dispatch(setDownloadOnboardingOverlayVisible(false));
  }, [dispatch, opacity]);

  const remember = () =>
    LocalStorage.saveToStorage(LocalStorageKeys.DOWNLOAD_ITERATION_ONBOARDING_SHOWN, true);
  function dismiss() {
    remember();
    opacity.set(
      withTiming(0, {duration: durations.standard}, isFinished => {
        if (isFinished) scheduleOnRN(onClose);
      }),
    );
  }
  function closeAtOnce() {
    remember();
    onClose();
  }
  useHardwareBackHandler(dismiss);
  const {handleDownloadPress} = useDownloadButtonPress(series, closeAtOnce);
  const fading = useAnimatedStyle(() => ({opacity: opacity.value}));
  const hole = cutout && buildCutoutPath(cutout, top);

  return (
    <Animated.View style={[styles.layer, fading]} testID="download_onboarding_overlay">
      <Pressable
        testID="download_onboarding_dismiss"
        aria-label={t('gotIt')}
        style={[StyleSheet.absoluteFill, touchTarget]}
        onPress={dismiss}
      >
        <FocusBlockView blocked={isFocused} style={styles.dim}>
          <Svg width="100%" height="100%">
            <Path
              d={`M0 0H${width}V${height}H0Z ${hole ?? ''}`}
              fill="#000000"
              fillOpacity={0.7}
              fillRule="evenodd"
            />
            {hole && (
              <Path
                d={hole}
                fill="none"
                stroke="#FFFFFF"
                strokeOpacity={0.2}
                strokeWidth={styles.line.width}
              />
            )}
          </Svg>
        </FocusBlockView>
      </Pressable>
      <View
        style={styles.host}
        onLayout={({nativeEvent: {layout}}) =>
          setCutout({...layout, x: layout.x + buttonInset, width: layout.width - 2 * buttonInset})
        }
      >
        <DownloadButton series={series} topOffset={0} onPress={closeAtOnce} />
      </View>
      <Animated.View style={[styles.tooltip, isBobbing && bob]}>
        <View style={[styles.arrow, {backgroundColor: theme.bluePurple400}]} />
        <Pressable
          testID="download_onboarding_tooltip"
          role="button"
          style={[styles.bubble, {backgroundColor: theme.bluePurple400}]}
          onPress={handleDownloadPress}
        >
          {(['saveForLater', 'watchAnywhereAnytime'] as const).map(key => (
            <CustomText
              key={key}
              text={t(key)}
              type={EText.Caption2Regular}
              color={theme.textOnColor}
              addStyles={styles.text}
            />
          ))}
        </Pressable>
      </Animated.View>
      <ArrivalShield isThere />
    </Animated.View>
  );
}

const bob = {
  animationName: {from: {transform: [{translateY: 0}]}, to: {transform: [{translateY: 8}]}},
  animationDuration: 750,
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
  animationTimingFunction: easeInOutQuad,
} as const;

const createStyles = (top: number, right: number) => ({
  buttonInset: horizontalScale(20),
  ...StyleSheet.create({
    layer: {...StyleSheet.absoluteFill, zIndex: 250},
    dim: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
    line: {width: moderateScale(1)},
    host: {position: 'absolute', top: top + verticalScale(12), right},
    tooltip: {
      position: 'absolute',
      top: top + verticalScale(57),
      right: right + horizontalScale(8),
      maxWidth: horizontalScale(160),
    },
    bubble: {
      paddingVertical: verticalScale(8),
      paddingHorizontal: horizontalScale(10),
      borderRadius: moderateScale(6),
      boxShadow: '0 2px 4px rgba(0, 0, 0, 0.25)',
    },
    arrow: {
      position: 'absolute',
      top: -verticalScale(3),
      right: horizontalScale(11),
      width: verticalScale(12),
      height: verticalScale(12),
      transform: [{rotate: '45deg'}],
    },
    text: {textAlign: 'center'},
  }),
});
