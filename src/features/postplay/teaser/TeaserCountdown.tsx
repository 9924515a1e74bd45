import {Fragment} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';
import {twoDigits} from '#/ui/timers/twoDigits';
import {useSyncedCountdown} from '#/ui/timers/useSyncedCountdown';

/** Days, hours and minutes until a moment on the device's clock. */
export function TeaserCountdown({deviceTime}: {deviceTime: number}) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  const {hours, formattedMinutes} = useSyncedCountdown({timestamp: deviceTime});
  const units = [
    {label: t('exclusiveTeaserDays'), value: String(Math.floor(hours / 24))},
    {label: t('exclusiveTeaserHrs'), value: twoDigits(hours % 24)},
    {label: t('exclusiveTeaserMin'), value: formattedMinutes},
  ];
  return (
    <View style={styles.row} testID="exclusive_teaser_timer">
      {units.map(({label, value}, index) => (
        <Fragment key={label}>
          {index > 0 && (
            <CustomText
              text=":"
              type={EText.LargeTitle1Bold}
              color={theme.textOverlaySecondary}
              addStyles={styles.colon}
            />
          )}
          <View style={styles.unit}>
            <View style={styles.tile}>
              <CustomText text={value} type={EText.LargeTitle1Bold} color={theme.textOnColor} />
            </View>
            <CustomText text={label} type={EText.Caption2Medium} color={theme.textOverlayPrimary} />
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const createStyles = () => {
  const tile = horizontalScale(68);
  return StyleSheet.create({
    row: {flexDirection: 'row', gap: horizontalScale(8)},
    colon: {marginTop: horizontalScale(16)},
    unit: {alignItems: 'center', gap: verticalScale(6)},
    tile: {
      width: tile,
      height: tile,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderTopColor: 'rgba(255, 255, 255, 0.3)',
      borderColor: 'rgba(255, 255, 255, 0.12)',
      borderRadius: moderateScale(14),
      backgroundColor: 'rgba(255, 255, 255, 0.1)',
    },
  });
};
