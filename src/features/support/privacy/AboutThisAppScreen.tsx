import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {deviceFacts} from '#/platform/device/deviceFacts';
import {selectorUser} from '#/state/profile/userSelectors';
import {TitledScreen} from '#/ui/screens/TitledScreen';
import {spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

/** What the support asks for first. */
export function AboutThisAppScreen() {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  const userId = useAppSelector(selectorUser)?.userId;
  const {appVersion, appBuild, osVersion, model} = deviceFacts;
  return (
    <TitledScreen
      title={t('aboutThisApp')}
      testID="about_this_app_screen"
      backButtonTestID="about_this_app_back_btn"
      contentStyle={styles.list}
    >
      <InfoRow label={t('version')} value={appVersion} />
      <InfoRow label={t('build')} value={appBuild} />
      {/* Browsers tell neither. */}
      {osVersion !== '' && <InfoRow label={t('os')} value={`Android ${osVersion}`} />}
      {model !== '' && <InfoRow label={t('device')} value={model} />}
      <InfoRow label={t('userId')} value={userId} />
    </TitledScreen>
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

const createStyles = () =>
  StyleSheet.create({
    list: {
      gap: verticalScale(16),
      paddingVertical: verticalScale(spacing.large),
      paddingHorizontal: horizontalScale(spacing.screen),
    },
  });
