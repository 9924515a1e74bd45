import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {Button} from '#/ui/controls/Button';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {type CountryEntry, splitInternationalInput} from './countries';
import {formatNationalDigits} from './phoneNumbers';
import {LARGE_SCREEN_TOUCH_TARGET} from './phoneStyles';

type Props = {phoneNumber: string; entries: readonly CountryEntry[]; onDeletePress: () => void};

/** The linked number and the way to remove it. */
export function CurrentNumberBlock({phoneNumber, entries, onDeletePress}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const {isLargeScreen} = useDimensions();
  const styles = useStyles(createStyles, isLargeScreen);
  const number = splitInternationalInput(phoneNumber, entries);
  const texts = number
    ? [
        number.country.dialDisplay,
        formatNationalDigits(number.nationalDigits, number.country.iso, number.country.dialDigits),
      ]
    : [phoneNumber];
  return (
    <View style={styles.block}>
      <View style={[styles.row, {borderColor: theme.iconDisable}]} testID="enter_phone_current_number">
        {number && (
          <CustomText text={number.country.flag} type={EText.Title2Bold} color={theme.textOnColor} />
        )}
        {texts.map(text => (
          <CustomText key={text} text={text} type={EText.HeadlineRegular} color={theme.textOnColor} />
        ))}
      </View>
      <Button
        text={t('deleteMyCurrentNumber')}
        textColor={theme.textInActiveGray240}
        btnColor="transparent"
        addStyles={[styles.button, {borderColor: theme.btnInactiveGray470}]}
        enableHapticFeedback
        disableFixedScaling
        testID="enter_phone_delete_number_btn"
        onPress={onDeletePress}
      />
    </View>
  );
}

const createStyles = (isLarge: boolean) =>
  StyleSheet.create({
    block: {gap: verticalScale(15)},
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: horizontalScale(12),
      height: verticalScale(40),
      paddingHorizontal: horizontalScale(12),
      borderWidth: 1,
      borderRadius: 8,
    },
    button: {
      borderWidth: 1,
      minHeight: isLarge ? Math.max(verticalScale(48), LARGE_SCREEN_TOUCH_TARGET) : verticalScale(48),
    },
  });
