import {useTranslation} from 'react-i18next';
import {StyleSheet, TextInput, View} from 'react-native';

import {ArrowRightIcon} from '#/assets/icons/ArrowRightIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';
import {createStyles as createTextStyles} from '#/ui/text/textStyles';
import {useIsSystemFont} from '#/ui/text/useIsSystemFont';

import {type CountryEntry} from './countries';
import {LARGE_SCREEN_TOUCH_TARGET} from './phoneStyles';

type Props = {
  country: CountryEntry;
  dialDigits: string;
  nationalText: string;
  hasError: boolean;
  isLarge: boolean;
  onCountryPress: () => void;
  onChangeDialCode: (text: string) => void;
  onChangeNationalText: (text: string) => void;
  onSubmit: () => void;
};

/** Country, dial code and number in one field. */
export function PhoneNumberInput({
  country,
  dialDigits,
  nationalText,
  hasError,
  isLarge,
  onCountryPress,
  onChangeDialCode,
  onChangeNationalText,
  onSubmit,
}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles, isLarge);
  const textStyle = [
    useStyles(createTextStyles, useIsSystemFont())[EText.HeadlineRegular],
    {color: theme.textOnColor},
  ];
  return (
    <View>
      <View style={[styles.row, {borderColor: hasError ? theme.errorIconBase : theme.iconDisable}]}>
        <PressableScale
          testID="enter_phone_country_btn"
          accessibilityLabel={`${t('chooseCountry')}: ${country.name}`}
          hitSlop={8}
          style={styles.country}
          onPress={onCountryPress}
        >
          <CustomText text={country.flag} type={EText.Title2Bold} color={theme.textPrimary} />
          <View style={styles.arrow}>
            <ArrowRightIcon width={12} height={12} color={theme.iconSecondary} />
          </View>
        </PressableScale>
        <View style={[styles.divider, {backgroundColor: theme.iconQuarternary}]} />
        <TextInput
          allowFontScaling={false}
          testID="enter_phone_dial_code_input"
          aria-label={t('dialCode')}
          value={`+${dialDigits}`}
          keyboardType="phone-pad"
          style={[textStyle, styles.input, styles.dialCode]}
          onChangeText={onChangeDialCode}
        />
        <TextInput
          allowFontScaling={false}
          testID="enter_phone_number_input"
          aria-label={t('phoneNumber')}
          value={nationalText}
          placeholder={t('phoneNumber')}
          placeholderTextColor={theme.textInActiveGray240}
          keyboardType="phone-pad"
          autoComplete="tel"
          returnKeyType="done"
          style={[textStyle, styles.input, styles.number]}
          onChangeText={onChangeNationalText}
          onSubmitEditing={onSubmit}
        />
      </View>
      {hasError && (
        <CustomText
          text={t('invalidPhoneNumber')}
          type={EText.Caption2Medium}
          color={theme.errorIconBase}
          addStyles={styles.error}
        />
      )}
    </View>
  );
}

const createStyles = (isLarge: boolean) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: isLarge ? 'stretch' : 'center',
      height: isLarge ? Math.max(verticalScale(40), LARGE_SCREEN_TOUCH_TARGET + 2) : verticalScale(40),
      paddingHorizontal: horizontalScale(12),
      borderWidth: 1,
      borderRadius: 8,
      backgroundColor: 'rgba(77, 78, 87, 0.6)',
    },
    country: {flexDirection: 'row', alignItems: 'center', gap: horizontalScale(8), height: '100%'},
    arrow: {transform: [{rotate: '90deg'}]},
    divider: {width: 1, height: 14, marginLeft: horizontalScale(12), alignSelf: 'center'},
    input: {
      padding: 0,
      textAlignVertical: 'center',
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
    dialCode: {width: horizontalScale(52), marginLeft: horizontalScale(6)},
    number: {flex: 1, minWidth: 0, marginLeft: horizontalScale(8)},
    error: {marginTop: verticalScale(4)},
  });
