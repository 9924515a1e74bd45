import {type ReactNode, type Ref, useRef, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {
  type ColorValue,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import {CrossIcon} from '#/assets/icons/CrossIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {type TranslationKey} from '#/translations/TranslationKey';
import {PressableScale} from '#/ui/controls/PressableScale';
import {assignRef} from '#/ui/effects/assignRef';
import {GradientView} from '#/ui/effects/GradientView';
import {type ControlSizes, getControlSize} from '#/ui/styles/controlSizes';
import {useStyles} from '#/ui/styles/useStyles';

import {CustomText} from './CustomText';
import {createStyles as createTextStyles} from './textStyles';
import {useIsSystemFont} from './useIsSystemFont';

type PassedOn =
  | 'autoCapitalize'
  | 'autoComplete'
  | 'autoCorrect'
  | 'keyboardType'
  | 'maxLength'
  | 'multiline'
  | 'onSubmitEditing'
  | 'placeholder'
  | 'placeholderTextColor'
  | 'returnKeyType'
  | 'scrollEnabled'
  | 'secureTextEntry'
  | 'testID'
  | 'value';

export type TextInputFieldProps = Pick<TextInputProps, PassedOn> & {
  ref?: Ref<TextInput>;
  type?: EText;
  color?: ColorValue;
  backgroundColor?: ColorValue;
  sizes?: ControlSizes;
  addStyles?: StyleProp<ViewStyle>;
  addStylesTextInput?: StyleProp<TextStyle>;
  activeStyles?: StyleProp<ViewStyle>;
  errorStyles?: StyleProp<ViewStyle>;
  label?: string;
  labelColor?: ColorValue;
  error?: TranslationKey;
  allowShadow?: boolean;
  showClearIcon?: boolean;
  crossIconColor?: ColorValue;
  onClear?: () => void;
  /** Draws what stands before the text. */
  iconBeforeInput?: () => ReactNode;
  onChangeText?: (text: string) => void;
  onInputFocus?: () => void;
  onInputBlur?: (text: string) => void;
  keepFocusOnKeyboardSubmit?: boolean;
  /** Lets the box grow with its text. */
  disableFixedScaling?: boolean;
};

/** The styled field itself; forms use it through `CustomTextInput`. */
export function TextInputField({
  ref,
  type = EText.HeadlineRegular,
  color,
  backgroundColor,
  sizes = {width: '100%', height: 48},
  addStyles,
  addStylesTextInput,
  activeStyles,
  errorStyles,
  label,
  labelColor,
  error,
  allowShadow = false,
  showClearIcon = false,
  crossIconColor,
  onClear,
  iconBeforeInput,
  value = '',
  placeholderTextColor,
  onChangeText,
  onInputFocus,
  onInputBlur,
  keepFocusOnKeyboardSubmit = false,
  disableFixedScaling = false,
  ...inputProps
}: TextInputFieldProps) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles, sizes, disableFixedScaling);
  const textStyle = useStyles(createTextStyles, useIsSystemFont())[type];
  const [isFocused, setIsFocused] = useState(false);
  const focusColor = isFocused ? theme.borderAccentSecondary : undefined;
  const frameColor = error === undefined ? focusColor : theme.errorIconBase;
  const input = useRef<TextInput>(null);

  function clear() {
    onChangeText?.('');
    onClear?.();
    input.current?.focus();
  }

  return (
    <View>
      {label !== undefined && (
        <CustomText
          text={label}
          type={EText.CaptionMedium}
          color={labelColor ?? theme.textSecondary}
          addStyles={styles.label}
        />
      )}
      <View style={styles.inputWrapper}>
        <View
          style={[
            styles.container,
            inputProps.multiline && styles.multiline,
            {backgroundColor: backgroundColor ?? theme.btnTertiary},
            addStyles,
            frameColor !== undefined && {borderColor: frameColor, outlineColor: frameColor},
            isFocused && [styles.focused, activeStyles],
            error !== undefined && errorStyles,
          ]}
        >
          {iconBeforeInput?.()}
          <TextInput
            {...inputProps}
            allowFontScaling={false}
            ref={instance => {
              input.current = instance;
              assignRef(ref, instance);
            }}
            value={value}
            aria-label={label ?? inputProps.placeholder}
            placeholderTextColor={placeholderTextColor ?? theme.textTertiary}
            blurOnSubmit={inputProps.multiline ? undefined : !keepFocusOnKeyboardSubmit}
            style={[
              styles.textInput,
              CUT_PLACEHOLDER,
              textStyle,
              {color: color ?? theme.textPrimary},
              addStylesTextInput,
            ]}
            onChangeText={onChangeText}
            onFocus={() => {
              setIsFocused(true);
              onInputFocus?.();
            }}
            onBlur={() => {
              setIsFocused(false);
              onInputBlur?.(value);
            }}
          />
          {showClearIcon && value !== '' && (
            <PressableScale
              accessibilityLabel={t('clearText')}
              hitSlop={12}
              focusRingRadius={12}
              onPress={clear}
            >
              <CrossIcon width={18} height={18} color={crossIconColor ?? theme.iconSecondary} />
            </PressableScale>
          )}
        </View>
        {allowShadow && <GradientView colors={SHADOW} style={styles.shadowOverlay} />}
      </View>
      <View aria-live="polite">
        {error !== undefined && (
          <CustomText
            text={t(error)}
            type={EText.Caption2Medium}
            color={theme.errorIconBase}
            addStyles={styles.errorText}
          />
        )}
      </View>
    </View>
  );
}

/** A browser cuts a long one through a letter; Android does so by itself. */
const CUT_PLACEHOLDER = {textOverflow: 'ellipsis'} as TextStyle;
const SHADOW = ['rgba(0, 0, 0, 0.35)', 'rgba(0, 0, 0, 0)'];

const createStyles = (sizes: ControlSizes, grows: boolean) =>
  StyleSheet.create({
    label: {marginBottom: verticalScale(6), paddingLeft: horizontalScale(16), zIndex: 2},
    inputWrapper: {position: 'relative'},
    container: {
      ...getControlSize(sizes, grows),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: horizontalScale(8),
      paddingHorizontal: horizontalScale(12),
      borderRadius: 8,
      borderWidth: 1,
      borderColor: 'transparent',
    },
    // A second line around the border: on a field with an error the colour alone wouldn't tell.
    focused: {outlineStyle: 'solid', outlineWidth: 1},
    multiline: {alignItems: 'stretch', paddingVertical: verticalScale(12)},
    textInput: {
      flex: 1,
      textAlignVertical: 'top',
      minWidth: 0,
      padding: 0,
      paddingBottom: 0,
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
    shadowOverlay: {
      position: 'absolute',
      left: 0,
      right: 0,
      top: 0,
      height: 8,
      borderRadius: 8,
      pointerEvents: 'none',
    },
    errorText: {marginTop: verticalScale(6), paddingHorizontal: horizontalScale(16), zIndex: 2},
  });
