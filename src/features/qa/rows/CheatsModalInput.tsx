import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useStyles} from '#/ui/styles/useStyles';
import {TextInputField} from '#/ui/text/TextInputField';

import {CheatsModalButton} from './CheatsModalButton';

type Props = {
  testID: string;
  placeholder: string;
  /** The left button takes what was typed, the right one stands alone. */
  buttons: readonly [string, string];
  onLeftPress: (text: string) => void;
  onRightPress: () => void;
};

export function CheatsModalInput({testID, placeholder, buttons, onLeftPress, onRightPress}: Props) {
  const {theme} = useColorTheme();
  const styles = useStyles(createFieldStyles);
  const [text, setText] = useState('');
  return (
    <View style={styles.row}>
      <View style={styles.field}>
        <TextInputField
          value={text}
          placeholder={placeholder}
          placeholderTextColor={theme.textQuarternary}
          keyboardType="numeric"
          type={EText.CaptionBold}
          color={theme.textInverse}
          backgroundColor={theme.bgInverse}
          sizes={FIELD_SIZE}
          addStyles={FIELD_STYLE}
          testID={`${testID}_field`}
          onChangeText={setText}
        />
      </View>
      <CheatsModalButton
        text={buttons[0]}
        textType={EText.TextBold}
        testID={`${testID}_left`}
        onPress={() => onLeftPress(text)}
      />
      <CheatsModalButton
        text={buttons[1]}
        textType={EText.TextBold}
        testID={`${testID}_right`}
        onPress={onRightPress}
      />
    </View>
  );
}

export const FIELD_SIZE = {width: '100%', height: 44} as const;
export const FIELD_STYLE = {maxWidth: '100%'} as const;

/** A field that takes what room its neighbours leave. */
export const createFieldStyles = () =>
  StyleSheet.create({
    row: {flexDirection: 'row', alignItems: 'center', gap: horizontalScale(8)},
    field: {flex: 1},
  });
