import {type ReactNode} from 'react';
import {useTranslation} from 'react-i18next';
import {Pressable, StyleSheet, View} from 'react-native';
import Animated, {FadeIn, FadeOut} from 'react-native-reanimated';

import {EText} from '#/core/constants/enumerations/EText';
import {appLaunchParamsUtils} from '#/core/launchParameters/appLaunchParamsUtils';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {WayBack} from '#/platform/back/WayBack';
import {touchTarget} from '#/ui/controls/touchTarget';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {easeInOutQuad} from '#/ui/motion/easings';
import {useLoopsRun} from '#/ui/motion/useLoopsRun';
import {radii} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

type Props = {
  isVisible: boolean;
  /** Darkens everything but the child. */
  withOverlay: boolean;
  onClose: () => void;
  /** What it says instead. */
  text?: string;
  testID?: string;
  /** The button that is pointed at. */
  children: ReactNode;
};

/** Invites the viewer to save the series, beside the button for it. Any touch ends it, and the way back. */
export function SaveSeriesTooltip({
  isVisible,
  withOverlay,
  onClose,
  text,
  testID = 'save_series_tooltip',
  children,
}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const {width, height} = useDimensions();
  const styles = useStyles(createStyles, width, height);
  const isNudging = useLoopsRun();
  const isTimedByTest = Boolean(appLaunchParamsUtils.saveTooltipVisibleTimeMs);
  return (
    <View style={isVisible && styles.raised}>
      {isVisible && (
        <>
          <WayBack onBack={onClose} />
          <Pressable
            aria-hidden
            tabIndex={-1}
            focusable={false}
            style={[styles.overlay, withOverlay ? styles.dark : touchTarget]}
            onPress={isTimedByTest ? undefined : onClose}
          />
        </>
      )}
      {children}
      {isVisible && (
        <Animated.View
          entering={FadeIn.duration(300)}
          exiting={FadeOut.duration(200)}
          role="status"
          testID={testID}
          style={styles.anchor}
        >
          <Animated.View style={isNudging && styles.nudge}>
            <View style={[styles.bubble, {backgroundColor: theme.accent}]}>
              <CustomText
                text={text ?? t('saveThisSeries')}
                type={EText.SubHeadMedium}
                color={theme.textOnColor}
              />
            </View>
            <View style={[styles.arrow, {backgroundColor: theme.accent}]} />
          </Animated.View>
        </Animated.View>
      )}
    </View>
  );
}

function createStyles(windowWidth: number, windowHeight: number) {
  const arrowSize = moderateScale(10);
  return {
    ...StyleSheet.create({
      raised: {zIndex: 1},
      // Wherever the child stands, the window is covered.
      overlay: {
        position: 'absolute',
        top: -windowHeight,
        bottom: -windowHeight,
        left: -windowWidth,
        right: -windowWidth,
      },
      dark: {backgroundColor: 'rgba(0, 0, 0, 0.75)'},
      anchor: {
        position: 'absolute',
        top: 0,
        bottom: 0,
        right: '100%',
        width: horizontalScale(240),
        marginRight: horizontalScale(8),
        alignItems: 'flex-end',
        justifyContent: 'center',
        pointerEvents: 'none',
      },
      bubble: {
        paddingVertical: verticalScale(8),
        paddingHorizontal: horizontalScale(12),
        borderRadius: moderateScale(radii.small),
      },
      arrow: {
        position: 'absolute',
        right: -arrowSize / 2,
        top: '50%',
        width: arrowSize,
        height: arrowSize,
        marginTop: -arrowSize / 2,
        transform: [{rotate: '45deg'}],
      },
    }),
    nudge: {
      animationName: {
        from: {transform: [{translateX: 0}]},
        to: {transform: [{translateX: horizontalScale(-12)}]},
      },
      animationDuration: 350,
      animationDirection: 'alternate' as const,
      animationIterationCount: 'infinite' as const,
      animationTimingFunction: easeInOutQuad,
    },
  };
}
