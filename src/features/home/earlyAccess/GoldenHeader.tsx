import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {getTextShadow} from '#/platform/text/textShadow';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {useHomeLook} from '../frame/useHomeLook';
import {EarlyAccessTitle} from './EarlyAccessTitle';

/** Says what the gold row is about, in the look that Home has. */
export function GoldenHeader() {
  const {t} = useTranslation();
  const {isRefresh} = useHomeLook();
  const styles = useStyles(createStyles);
  if (isRefresh)
    return (
      <View style={styles.refreshHeader}>
        <EarlyAccessTitle />
        <CustomText
          text={t('earlyAccessDescription')}
          type={EText.Caption2Regular}
          color={theme.textOverlayPrimary}
          addStyles={styles.refreshDescription}
        />
      </View>
    );
  return (
    <View style={styles.header}>
      <CustomText
        role="heading"
        text={t('goldExclusivesTitle')}
        type={EText.Title2Bold}
        color={theme.textFifth}
        numberOfLines={1}
        addStyles={styles.title}
      />
      <CustomText
        text={t('goldExclusivesDescription')}
        type={EText.Caption2Regular}
        color={theme.textOverlayPrimary}
        addStyles={styles.description}
      />
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    refreshHeader: {marginHorizontal: horizontalScale(16), marginBottom: verticalScale(10)},
    refreshDescription: {marginTop: verticalScale(4)},
    header: {marginHorizontal: horizontalScale(16)},
    title: {
      textTransform: 'uppercase',
      ...getTextShadow({color: 'rgba(254, 181, 35, 0.30)', x: 2, radius: 6}),
    },
    description: {marginTop: verticalScale(4), marginBottom: verticalScale(12)},
  });
