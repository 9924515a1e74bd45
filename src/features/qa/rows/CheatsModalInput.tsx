import {useState} from 'react';
import {type KeyboardTypeOptions, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';
import {TextInputField} from '#/ui/text/TextInputField';

import {CheatsModalButton} from './CheatsModalButton';

type Props = {
  /** Handed back by the buttons, so that one owner can serve several fields. */
  type: string;
  label?: string;
  placeholder?: string;
  leftButtonText: string;
  rightButtonText: string;
  onLeftButtonPress: (type: string, text: string) => void;
  onRightButtonPress: (type: string) => void;
  additionalContainerStyle?: StyleProp<ViewStyle>;
  /** The owner's copy of the text: it is shown when it isn't empty, and never handed back. */
  customTextInputValue?: string;
  setCustomTextInputValue?: (text: string) => void;
  keyboardType?: KeyboardTypeOptions;
};

export function CheatsModalInput({
  type,
  label,
  placeholder,
  leftButtonText,
  rightButtonText,
  onLeftButtonPress,
  onRightButtonPress,
  additionalContainerStyle,
  customTextInputValue,
  setCustomTextInputValue,
  keyboardType = 'numeric',
}: Props) {
  const {theme} = useColorTheme();
  const styles = useStyles(styling);
  const [text, setText] = useState('');
  return (
    <View style={[styles.row, additionalContainerStyle]}>
      {label !== undefined && <CustomText text={label} type={EText.TextBold} color={theme.textPrimary} />}
      <View style={styles.field}>
        <TextInputField
          value={customTextInputValue || text}
          placeholder={placeholder}
          placeholderTextColor={theme.textQuarternary}
          keyboardType={keyboardType}
          type={EText.CaptionBold}
          color={theme.textInverse}
          backgroundColor={theme.bgInverse}
          sizes={FIELD_SIZE}
          addStyles={FIELD_STYLE}
          testID={`cheats_${type}_field`}
          onChangeText={setCustomTextInputValue ?? setText}
        />
      </View>
      <CheatsModalButton
        text={leftButtonText}
        textType={EText.TextBold}
        testID={`cheats_${type}_left`}
        onPress={() => onLeftButtonPress(type, text)}
      />
      <CheatsModalButton
        text={rightButtonText}
        textType={EText.TextBold}
        testID={`cheats_${type}_right`}
        onPress={() => onRightButtonPress(type)}
      />
    </View>
  );
}

export const FIELD_SIZE = {width: '100%', height: 44} as const;
export const FIELD_STYLE = {maxWidth: '100%'} as const;

/** A field that takes what room its neighbours leave. */
export const styling = () =>
  StyleSheet.create({
    row: {flexDirection: 'row', alignItems: 'center', gap: horizontalScale(8)},
    field: {flex: 1},
  });
