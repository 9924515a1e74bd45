import {useState} from 'react';
import {useNavigation} from '@react-navigation/native';
import {useTranslation} from 'react-i18next';
import {ActivityIndicator, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {EText} from '#/core/constants/enumerations/EText';
import {CONTENT_MAX_WIDTH, CONTROL_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppDispatch, useAppStore} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {engagementModals} from '#/features/engagement/sheets/engagementModals';
import {selectShouldShowUpdatedPoliciesModal} from '#/features/engagement/terms/selectShouldShowUpdatedPoliciesModal';
import {Onboarding} from '#/navigation/Navigators';
import {afterNextFrame} from '#/platform/clock/afterNextFrame';
import {setShouldShowLoginModalAfterPolicies} from '#/state/app/appSlice';
import {selectorLoggedIn} from '#/state/identity/authSelectors';
import {AnimatedGridBackground} from '#/ui/backgrounds/AnimatedGridBackground';
import {Button} from '#/ui/controls/Button';
import {PressableScale} from '#/ui/controls/PressableScale';
import {GradientView} from '#/ui/effects/GradientView';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {leaveWithoutSeries} from '../exit/onboardingExit';

const logAnswer = (option: string) =>
  AnalyticsModule.getInstance().logEvent('question_answered', {
    place: 'Home',
    id: 'ob_intro',
    option,
    type: 'onboarding',
  });

/** The first thing that a new viewer sees. */
export function WelcomeScreenV2() {
  const {t} = useTranslation();
  const {top, bottom} = useSafeAreaInsets();
  const styles = useStyles(createStyles, top, bottom);
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const store = useAppStore();

  function start() {
    logAnswer('Start');
    navigation.navigate(Onboarding.QUESTIONS);
  }
  const [isLeaving, setIsLeaving] = useState(false);
  function skip() {
    logAnswer('Skip');
    setIsLeaving(true);
    // Home is built in one go.
    afterNextFrame(leave);
  }
  function leave() {
    if (!dispatch(leaveWithoutSeries()) || selectorLoggedIn(store.getState())) return;
    if (selectShouldShowUpdatedPoliciesModal(store.getState()))
      dispatch(setShouldShowLoginModalAfterPolicies(true));
    else engagementModals.openLoginModal({place: 'Home', backdropOpacity: 0, trackSessionDedup: true});
  }

  return (
    <View style={styles.screen} testID="ob_welcome">
      <AnimatedGridBackground />
      <GradientView colors={SHADE} locations={SHADE_STOPS} style={StyleSheet.absoluteFill} />
      <CustomText
        text="Lumvexa"
        type={EText.Title1ExtraBold}
        color={theme.textOnColor}
        addStyles={styles.name}
      />
      <GradientView colors={GROUND} locations={GROUND_STOPS} style={styles.block}>
        <CustomText
          role="heading"
          text={t('onboardingWelcomeTitle')}
          type={EText.LargeTitle1ExtraBold}
          color={theme.textOnColor}
          textBreakStrategy="balanced"
          addStyles={styles.text}
        />
        <CustomText
          text={t('onboardingWelcomeDescription')}
          type={EText.HeadlineRegular}
          color={theme.textSecondary}
          textBreakStrategy="balanced"
          addStyles={styles.text}
        />
        <Button
          testID="ob_start"
          text={t('onboardingStart')}
          enableHapticFeedback
          addStyles={styles.start}
          onPress={start}
        />
        <PressableScale
          testID="ob_skip"
          accessibilityLabel={t('skip')}
          hitSlop={14}
          disabled={isLeaving}
          onPress={skip}
        >
          <CustomText
            text={t('skip')}
            type={EText.Title4SemiBold}
            color={isLeaving ? theme.textUnseen : theme.textSecondary}
          />
          {isLeaving && (
            <ActivityIndicator size="small" color={theme.textSecondary} style={StyleSheet.absoluteFill} />
          )}
        </PressableScale>
      </GradientView>
    </View>
  );
}

const SHADE = ['rgba(4, 4, 5, 0.8)', 'rgba(4, 4, 5, 0.1)', 'rgba(4, 4, 5, 0.2)'];
const SHADE_STOPS = [0, 0.2, 1];
const GROUND = ['rgba(4, 4, 5, 0)', 'rgba(4, 4, 5, 0.85)', theme.bgPrimary];
const GROUND_STOPS = [0, 0.3, 0.6];

const createStyles = (safeTop: number, safeBottom: number) =>
  StyleSheet.create({
    screen: {flex: 1, justifyContent: 'space-between', backgroundColor: theme.bgPrimary},
    name: {marginTop: safeTop + verticalScale(24), textAlign: 'center'},
    block: {
      alignItems: 'center',
      gap: verticalScale(12),
      paddingTop: verticalScale(96),
      paddingHorizontal: horizontalScale(20),
      paddingBottom: safeBottom + verticalScale(24),
    },
    text: {maxWidth: CONTENT_MAX_WIDTH, textAlign: 'center'},
    start: {maxWidth: CONTROL_MAX_WIDTH, marginTop: verticalScale(16), marginBottom: verticalScale(8)},
  });
