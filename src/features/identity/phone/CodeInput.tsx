import {useRef, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {Pressable, StyleSheet, TextInput, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {CodeCaret} from './CodeCaret';
import {SMS_CODE_LENGTH} from './usePhoneOtp';

type Props = {
  code: string;
  hasError: boolean;
  isLarge: boolean;
  onChangeCode: (code: string) => void;
};

const CELLS = Array.from({length: SMS_CODE_LENGTH}, (_, index) => index);

/** Six boxes over one real field, so that the system can fill in the code from its message. */
export function CodeInput({code, hasError, isLarge, onChangeCode}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles, isLarge);
  const input = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  const activeCell = isFocused ? code.length : -1;
  return (
    <Pressable tabIndex={-1} style={styles.row} onPress={() => input.current?.focus()}>
      {CELLS.map(index => {
        const frameColor = index === activeCell ? '#7A90FF' : theme.textInActiveGray240;
        return (
          <View key={index} style={[styles.cell, {borderColor: hasError ? theme.errorIconBase : frameColor}]}>
            {index === activeCell ? (
              <CodeCaret isLarge={isLarge} />
            ) : (
              <CustomText
                text={code[index] ?? ''}
                type={isLarge ? EText.LargeTitle2Regular : EText.Title1Regular}
                color={theme.textPrimary}
              />
            )}
          </View>
        );
      })}
      <TextInput
        ref={input}
        testID="enter_code_input"
        aria-label={t('enterCode')}
        value={code}
        autoFocus
        caretHidden
        keyboardType="number-pad"
        textContentType="oneTimeCode"
        autoComplete="sms-otp"
        importantForAutofill="yes"
        style={styles.input}
        onChangeText={text => onChangeCode(text.replace(/\D/g, '').slice(0, SMS_CODE_LENGTH))}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
      />
    </Pressable>
  );
}

const createStyles = (isLarge: boolean) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignSelf: isLarge ? 'flex-start' : 'center',
      gap: horizontalScale(isLarge ? 16 : 12),
      maxWidth: '100%',
    },
    cell: {
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderRadius: 4,
      backgroundColor: 'rgba(77, 78, 87, 0.3)',
      ...(isLarge
        ? {width: horizontalScale(48), aspectRatio: 0.75, flexShrink: 1}
        : {width: horizontalScale(36), height: verticalScale(48)}),
    },
    // Not wholly transparent: Android fills in nothing that can't be seen. A smaller text would make browsers zoom.
    input: {...StyleSheet.absoluteFill, opacity: 0.011, fontSize: 16},
  });
