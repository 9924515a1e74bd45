import {useState} from 'react';
import {useNavigation} from '@react-navigation/native';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {HomeBottomBtnIcon} from '#/assets/icons/HomeBottomBtnIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {Modal} from '#/navigation/Navigators';
import {hapticFeedbackLight} from '#/platform/haptics/hapticFeedback';
import {PressableScale} from '#/ui/controls/PressableScale';
import {GradientView} from '#/ui/effects/GradientView';
import {VisibilitySensor} from '#/ui/lists/VisibilitySensor';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {useHomeEndReport} from './useHomeEndReport';

const PLACE = 'home_end_button';
const PANEL = ['rgba(255, 255, 255, 0.08)', 'rgba(255, 255, 255, 0)'];
const MARGIN = {top: 100, right: 100, bottom: 100, left: 100};

/** The way on for those who found nothing down to Home's end. */
export function HomeDiscoverSeriesBlock() {
  const {t} = useTranslation();
  const navigation = useNavigation();
  const styles = useStyles(createStyles);
  const [isInView, setIsInView] = useState(false);
  const [wasSeen, setWasSeen] = useState(false);
  useHomeEndReport(isInView);

  function openSearch() {
    hapticFeedbackLight();
    AnalyticsModule.getInstance().logEvent('question_answered', {
      place: PLACE,
      id: 'Search',
      option: 'click',
    });
    navigation.navigate(Modal.SEARCH, {place: PLACE});
  }
  return (
    <VisibilitySensor
      threshold={MARGIN}
      onChange={isVisible => {
        setIsInView(isVisible);
        if (isVisible) setWasSeen(true);
      }}
    >
      <Animated.View style={[styles.block, transition, !wasSeen && styles.hidden]}>
        <View style={styles.panels}>
          <GradientView colors={PANEL} style={styles.panel} />
          <GradientView colors={PANEL} style={styles.panel} />
        </View>
        <View style={styles.icon}>
          <HomeBottomBtnIcon width={40} />
        </View>
        <CustomText
          text={t('cantChooseSeries')}
          type={EText.TextSemiBold}
          color={theme.textGray80}
          addStyles={styles.text}
          testID="home_cant_choose_text"
        />
        <PressableScale testID="home_discover_btn" onPress={openSearch} style={styles.button}>
          <CustomText text={t('discoverHere')} type={EText.SubHeadBold} color={theme.textInverse} />
        </PressableScale>
      </Animated.View>
    </VisibilitySensor>
  );
}

const transition = {
  transitionProperty: ['opacity' as const, 'transform' as const],
  transitionDuration: 600,
};

const createStyles = () =>
  StyleSheet.create({
    block: {alignItems: 'center', marginHorizontal: horizontalScale(16), paddingBottom: verticalScale(24)},
    hidden: {opacity: 0, transform: [{translateY: 30}]},
    panels: {
      ...StyleSheet.absoluteFill,
      flexDirection: 'row',
      gap: horizontalScale(8),
      pointerEvents: 'none',
    },
    panel: {flex: 1, height: verticalScale(130), borderRadius: 8},
    icon: {marginTop: verticalScale(32), marginBottom: verticalScale(4)},
    text: {width: horizontalScale(200), textAlign: 'center'},
    button: {
      marginTop: verticalScale(12),
      paddingHorizontal: horizontalScale(24),
      paddingVertical: verticalScale(6),
      borderRadius: 8,
      backgroundColor: theme.bgInverse,
    },
  });
