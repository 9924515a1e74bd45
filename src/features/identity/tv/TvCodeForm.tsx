import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {CONTROL_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';
import {TextInputField} from '#/ui/text/TextInputField';

import {BusyButton} from '../BusyButton';
import {type useTvSignIn} from './useTvSignIn';

/** Takes the code; stays in view under the instructions. */
export function TvCodeForm({inputRef, ...signIn}: ReturnType<typeof useTvSignIn>) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const {isEditable, hasError} = signIn;
  return (
    <View style={[styles.bar, {borderColor: theme.borderMainTertiary}]}>
      <TextInputField
        ref={inputRef}
        testID="tv_sign_in_code_input"
        value={signIn.code}
        placeholder={t('enterTvCode')}
        keyboardType="number-pad"
        autoComplete="off"
        returnKeyType="done"
        backgroundColor="rgba(77, 78, 87, 0.6)"
        addStyles={[styles.input, {borderColor: hasError ? theme.errorIconBase : theme.iconDisable}]}
        onChangeText={text => isEditable && signIn.onChangeCode(text)}
        onSubmitEditing={() => void signIn.onSubmit()}
      />
      <BusyButton
        text={t('signIn')}
        isBusy={signIn.isLoading}
        disabled={signIn.isSubmitDisabled}
        testID="tv_sign_in_submit_btn"
        onPress={() => void signIn.onSubmit()}
      />
      {signIn.isAtDeviceLimit && (
        <>
          <CustomText
            text={t('tvDeviceLimitHint')}
            type={EText.SubHeadRegular}
            color={theme.textInactiveGray}
            addStyles={styles.hint}
          />
          <BusyButton
            text={t('signOutAllTvs')}
            btnColor={theme.btnSecondary}
            isBusy={signIn.isSigningOutTvs}
            disabled={signIn.isSigningOutTvs}
            testID="tv_sign_in_sign_out_all_btn"
            onPress={() => void signIn.onSignOutAllTvs()}
          />
        </>
      )}
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    bar: {
      width: '100%',
      maxWidth: CONTROL_MAX_WIDTH,
      alignSelf: 'center',
      gap: verticalScale(12),
      paddingHorizontal: horizontalScale(16),
      paddingVertical: verticalScale(12),
      borderTopWidth: 1,
    },
    input: {borderWidth: 1},
    hint: {textAlign: 'center'},
  });
