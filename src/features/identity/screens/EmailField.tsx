import {type ComponentProps} from 'react';
import {type FieldValues} from 'react-hook-form';
import {useTranslation} from 'react-i18next';

import {CustomTextInput} from '#/ui/text/CustomTextInput';

import {emailValidation} from '../fieldRules';

type Props<Values extends FieldValues> = Pick<
  ComponentProps<typeof CustomTextInput<Values>>,
  'control' | 'name' | 'onSubmitEditing' | 'returnKeyType'
>;

export function EmailField<Values extends FieldValues>(props: Props<Values>) {
  const {t} = useTranslation();
  return (
    <CustomTextInput<Values>
      testID="email_input"
      label={t('email')}
      placeholder={t('enterYourEmailPlaceholder')}
      keyboardType="email-address"
      autoCapitalize="none"
      autoComplete="email"
      autoCorrect={false}
      returnKeyType="next"
      validationRules={emailValidation}
      {...props}
    />
  );
}
