import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import Animated, {useAnimatedScrollHandler, useSharedValue} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {EText} from '#/core/constants/enumerations/EText';
import {ADAPTIVE_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {deviceFacts} from '#/platform/device/deviceFacts';
import {selectorUser} from '#/state/profile/userSelectors';
import {Container} from '#/ui/controls/Container';
import {HeaderNavWithBlurLinearGradient} from '#/ui/media/HeaderNavWithBlurLinearGradient';
import {spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

/** What the support asks for first. */
export function AboutThisAppScreen() {
  const {t} = useTranslation();
  const {top, bottom} = useSafeAreaInsets();
  const styles = useStyles(createStyles, top, bottom);
  const userId = useAppSelector(selectorUser)?.userId;
  const scrollY = useSharedValue(0);
  const handleScroll = useAnimatedScrollHandler(({contentOffset}) => {
    scrollY.value = contentOffset.y;
  });
  const {appVersion, appBuild, osVersion, model} = deviceFacts;
  return (
    <Container paddingTop={0} testID="about_this_app_screen">
      <HeaderNavWithBlurLinearGradient
        title={t('aboutThisApp')}
        scrollY={scrollY}
        shouldCutHeader
        backButtonTestID="about_this_app_back_btn"
      />
      <Animated.ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        contentContainerStyle={styles.list}
        onScroll={handleScroll}
      >
        <InfoRow label={t('version')} value={appVersion} />
        <InfoRow label={t('build')} value={appBuild} />
        <InfoRow label={t('os')} value={osVersion && `Android ${osVersion}`} />
        <InfoRow label={t('device')} value={model} />
        <InfoRow label={t('userId')} value={userId} />
      </Animated.ScrollView>
    </Container>
  );
}

function InfoRow({label, value}: {label: string; value?: string}) {
  const {theme} = useColorTheme();
  const styles = useStyles(createRowStyles);
  return (
    <View accessible aria-label={`${label}: ${value || '-'}`}>
      <CustomText text={label} type={EText.HeadlineMedium} color={theme.textGray100} />
      <View style={[styles.box, {borderColor: theme.borderMainTertiary, backgroundColor: theme.alphaPurple}]}>
        <CustomText text={value || '-'} type={EText.Title4Regular} color={theme.textOnColor} />
      </View>
    </View>
  );
}

const createRowStyles = () =>
  StyleSheet.create({
    box: {
      marginTop: verticalScale(4),
      paddingVertical: verticalScale(spacing.medium),
      paddingHorizontal: horizontalScale(spacing.screen),
      borderWidth: 1,
      borderRadius: moderateScale(12),
    },
  });

const createStyles = (safeTop: number, safeBottom: number) =>
  StyleSheet.create({
    list: {
      gap: verticalScale(16),
      width: '100%',
      maxWidth: horizontalScale(ADAPTIVE_MAX_WIDTH),
      alignSelf: 'center',
      paddingTop: safeTop + verticalScale(80),
      paddingHorizontal: horizontalScale(spacing.screen),
      paddingBottom: safeBottom + verticalScale(spacing.large),
    },
  });
