import {type ComponentProps, useState} from 'react';
import {type FieldValues} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EyeIcon} from '#/assets/icons/EyeIcon';
import {EyeOffIcon} from '#/assets/icons/EyeOffIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';
import {CustomTextInput} from '#/ui/text/CustomTextInput';

import {passwordValidation} from '../fieldRules';

type Props<Values extends FieldValues> = Pick<
  ComponentProps<typeof CustomTextInput<Values>>,
  'autoComplete' | 'control' | 'name' | 'onSubmitEditing' | 'ref'
>;

/** Hides what is typed until the viewer wants to see it. */
export function PasswordField<Values extends FieldValues>(props: Props<Values>) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const [isShown, setIsShown] = useState(false);
  const Icon = isShown ? EyeOffIcon : EyeIcon;
  return (
    <View>
      <CustomText
        text={t('password')}
        type={EText.CaptionMedium}
        color={theme.textSecondary}
        addStyles={styles.label}
      />
      <View>
        <CustomTextInput<Values>
          testID="password_input"
          placeholder={t('enterYourPasswordPlaceholder')}
          secureTextEntry={!isShown}
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="done"
          validationRules={passwordValidation}
          addStyles={styles.field}
          {...props}
        />
        <PressableScale
          testID="password_visibility_btn"
          accessibilityLabel={t(isShown ? 'hidePassword' : 'showPassword')}
          hitSlop={8}
          style={styles.eye}
          onPress={() => setIsShown(!isShown)}
        >
          <Icon width={24} height={24} color={theme.iconSecondary} />
        </PressableScale>
      </View>
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    label: {marginBottom: verticalScale(6), paddingLeft: horizontalScale(16)},
    field: {paddingRight: horizontalScale(48)},
    eye: {position: 'absolute', right: horizontalScale(12), top: verticalScale(48) / 2 - 12},
  });
