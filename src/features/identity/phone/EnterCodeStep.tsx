import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useHardwareBackHandler} from '#/platform/back/useHardwareBackHandler';
import {type TranslationKey} from '#/translations/TranslationKey';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {CodeInput} from './CodeInput';
import {ResendCode} from './ResendCode';

type Props = {
  phoneDisplay: string;
  smsCode: string;
  verifyError?: TranslationKey;
  resendDeadline?: number;
  isLargeLayout: boolean;
  isSplit: boolean;
  onChangeSmsCode: (code: string) => void;
  onResendPress: () => void;
  /** Back leads to the number, not out of the screen. */
  onBack: () => void;
};

/** Takes the code that has come by SMS. */
export function EnterCodeStep({
  phoneDisplay,
  smsCode,
  verifyError,
  resendDeadline,
  isLargeLayout,
  isSplit,
  onChangeSmsCode,
  onResendPress,
  onBack,
}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles, isLargeLayout, isSplit);
  useHardwareBackHandler(onBack);
  return (
    <View>
      <View style={styles.texts}>
        <CustomText
          text={t('verificationCodeSentTo')}
          type={EText.Title4Medium}
          color={theme.textPrimary}
          addStyles={styles.text}
        />
        <CustomText
          text={phoneDisplay}
          type={EText.SubHeadMedium}
          color={theme.textInactiveGray}
          addStyles={styles.text}
        />
      </View>
      <View style={styles.code}>
        <CodeInput
          code={smsCode}
          hasError={verifyError !== undefined}
          isLarge={isLargeLayout}
          onChangeCode={onChangeSmsCode}
        />
        {verifyError && (
          <View style={styles.error} role="alert">
            <CustomText
              text={t(verifyError)}
              type={EText.SubHeadRegular}
              color="#FF3333"
              addStyles={styles.text}
            />
          </View>
        )}
      </View>
      <ResendCode
        key={resendDeadline}
        deadline={resendDeadline}
        isLarge={isLargeLayout}
        onPress={onResendPress}
      />
    </View>
  );
}

function createStyles(isLarge: boolean, isSplit: boolean) {
  const isStacked = isLarge && !isSplit;
  const codeMargin = verticalScale(isStacked ? 16 : 28);
  const titleMargin = isStacked ? 64 : 24;
  return StyleSheet.create({
    texts: {marginTop: verticalScale(isLarge ? titleMargin : 37), gap: verticalScale(4)},
    text: {textAlign: isLarge ? 'left' : 'center'},
    code: isLarge
      ? {marginVertical: codeMargin}
      : {marginTop: verticalScale(22), marginBottom: verticalScale(60)},
    // On a phone it lies over the layout: nothing moves when it comes.
    error: isLarge
      ? {marginTop: verticalScale(8)}
      : {position: 'absolute', top: verticalScale(56), left: 0, right: 0},
  });
}
