import {
  type Control,
  type FieldPath,
  type FieldValues,
  type RegisterOptions,
  useController,
} from 'react-hook-form';

import {type TranslationKey} from '#/translations/TranslationKey';
import {assignRef} from '#/ui/effects/assignRef';

import {TextInputField, type TextInputFieldProps} from './TextInputField';

type Binding<Values extends FieldValues> = {
  /** The form that owns the field; without it the field stands alone. */
  control?: Control<Values>;
  name?: FieldPath<Values>;
  /** Messages are translation keys. */
  validationRules?: Pick<RegisterOptions<Values>, 'required' | 'pattern' | 'minLength'>;
};
type Props<Values extends FieldValues> = TextInputFieldProps & Binding<Values>;

/** The text field of forms and search bars. */
export function CustomTextInput<Values extends FieldValues = FieldValues>({
  control,
  name,
  validationRules,
  ...fieldProps
}: Props<Values>) {
  if (!control || !name) return <TextInputField {...fieldProps} onInputBlur={undefined} />;
  return <FormField {...fieldProps} control={control} name={name} validationRules={validationRules} />;
}

function FormField<Values extends FieldValues>({
  control,
  name,
  validationRules,
  ref,
  onInputBlur,
  ...fieldProps
}: TextInputFieldProps & Binding<Values> & Required<Pick<Binding<Values>, 'control' | 'name'>>) {
  const {field, fieldState} = useController({control, name, rules: validationRules});
  return (
    <TextInputField
      {...fieldProps}
      ref={instance => {
        field.ref(instance);
        assignRef(ref, instance);
      }}
      value={field.value}
      error={fieldState.error?.message as TranslationKey | undefined}
      onChangeText={field.onChange}
      onInputBlur={() => {
        onInputBlur?.(field.value ?? '');
        field.onBlur();
      }}
    />
  );
}
