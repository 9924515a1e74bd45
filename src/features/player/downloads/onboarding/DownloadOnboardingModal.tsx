import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';

import {useScreenQuestion} from '#/analytics/hooks/useQuestion';
import {DownloadOnboardingIcon} from '#/assets/pictures/DownloadOnboardingIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useAppDispatch} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {useHardwareBackHandler} from '#/platform/back/useHardwareBackHandler';
import {setDownloadOnboardingSeen} from '#/state/downloads/downloadSlice';
import {Button} from '#/ui/controls/Button';
import {GradientView} from '#/ui/effects/GradientView';
import {easeInOutQuad} from '#/ui/motion/easings';
import {useLoopsRun} from '#/ui/motion/useLoopsRun';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

type Props = {visible: boolean; place: string};

/** Tells once what downloads are for. Every way out of it is the same answer. */
export const DownloadOnboardingModal = ({visible, place}: Props) => visible && <Card place={place} />;

function Card({place}: {place: string}) {
  const {t} = useTranslation();
  const dispatch = useAppDispatch();
  const styles = useStyles(createStyles);
  const isFloating = useLoopsRun();
  const logAnswer = useScreenQuestion({place, ...QUESTION});
  function accept() {
    logAnswer();
    dispatch(setDownloadOnboardingSeen());
  }
  useHardwareBackHandler(accept);
  return (
    <View style={styles.scrim} testID="download_onboarding_modal" role="dialog">
      <GradientView colors={GROUND} style={styles.card}>
        <CustomText
          text={t('downloadOnboardingTitle')}
          type={EText.Title2Bold}
          color={theme.textOnColor}
          addStyles={styles.title}
        />
        <Animated.View style={isFloating && floating}>
          <DownloadOnboardingIcon {...styles.picture} />
        </Animated.View>
        <Button
          text={t('gotIt')}
          testID="download_onboarding_btn"
          addStyles={styles.button}
          onPress={accept}
        />
      </GradientView>
    </View>
  );
}

const QUESTION = {id: 'download_onboarding', option: 'accept', type: 'Download Feature'};
const GROUND = ['rgba(45, 20, 130, 1)', 'rgba(9, 9, 30, 1)'];

const floating = {
  animationName: {from: {transform: [{translateY: -4}]}, to: {transform: [{translateY: 6}]}},
  animationDuration: 1_600,
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
  animationTimingFunction: easeInOutQuad,
} as const;

const createStyles = () =>
  StyleSheet.create({
    scrim: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: 'rgba(0, 0, 0, 0.75)',
    },
    card: {
      width: horizontalScale(327),
      height: verticalScale(420),
      // A phone in landscape is lower than the card.
      maxHeight: '94%',
      maxWidth: '94%',
      alignItems: 'center',
      justifyContent: 'space-evenly',
      paddingHorizontal: horizontalScale(16),
      paddingVertical: verticalScale(12),
      borderRadius: moderateScale(16),
      overflow: 'hidden',
    },
    title: {textAlign: 'center'},
    picture: {width: horizontalScale(216), height: verticalScale(223)},
    button: {borderRadius: moderateScale(10)},
  });
