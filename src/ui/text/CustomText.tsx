import {type ReactNode} from 'react';
import {type StyleProp, type TextStyle} from 'react-native';

import {EFont} from '#/core/constants/enumerations/EFont';
import {type EText} from '#/core/constants/enumerations/EText';
import {Text, type TextProps} from '#/platform/text/Text';
import {useStyles} from '#/ui/styles/useStyles';

import {getFontStyle} from './fontStyle';
import {createStyles} from './textStyles';
import {useIsSystemFont} from './useIsSystemFont';

type PassedOn =
  | 'adjustsFontSizeToFit'
  | 'android_hyphenationFrequency'
  | 'ellipsizeMode'
  | 'minimumFontScale'
  | 'numberOfLines'
  | 'onTextLayout'
  | 'role'
  | 'testID'
  | 'textBreakStrategy';

export type CustomTextProps = Pick<TextProps, PassedOn> & {
  /** Drawn in place of the children, also when it is 0 or empty. */
  text?: ReactNode;
  children?: ReactNode;
  type?: EText;
  color?: TextStyle['color'];
  /** The face; that of the style's weight when it isn't given. */
  font?: EFont;
  addStyles?: StyleProp<TextStyle>;
  /** How far the text follows the viewer's text size. Without it: as far as layouts have room for. */
  maxFontSizeMultiplier?: number;
  /** Presses reach the label only with it. */
  useDefaultTextComponent?: boolean;
  onPress?: () => void;
};

/** Draws every label of the app. */
export function CustomText({
  text,
  children,
  type,
  color,
  font,
  addStyles,
  adjustsFontSizeToFit = false,
  maxFontSizeMultiplier,
  useDefaultTextComponent = false,
  onPress,
  ...textProps
}: CustomTextProps) {
  const isSystemFont = useIsSystemFont(text ?? children);
  const styles = useStyles(createStyles, isSystemFont, maxFontSizeMultiplier);
  return (
    <Text
      {...textProps}
      adjustsFontSizeToFit={adjustsFontSizeToFit}
      allowFontScaling={false}
      style={[
        type ? styles[type] : getFontStyle(EFont.Caption5Regular, isSystemFont),
        font && getFontStyle(font, isSystemFont),
        color !== undefined && {color},
        addStyles,
      ]}
      onPress={useDefaultTextComponent ? onPress : undefined}
    >
      {text === undefined ? children : text}
    </Text>
  );
}
