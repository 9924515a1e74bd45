import {createContext, type ReactNode, use, useState} from 'react';
import {
  type ColorValue,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import {type EFont} from '#/core/constants/enumerations/EFont';
import {type EText} from '#/core/constants/enumerations/EText';
import {Text, type TextLayoutEvent} from '#/platform/text/Text';
import {useStyles} from '#/ui/styles/useStyles';

import {getFontStyle} from './fontStyle';
import {createStyles} from './textStyles';
import {useIsSystemFont} from './useIsSystemFont';

const SMALLEST_FONT_SIZE = 8;

type SharedSize = {sharedFontSize: number | null; setSharedFontSize: (size: number) => void};

export const ResponsiveTextContext = createContext<SharedSize>({
  sharedFontSize: null,
  setSharedFontSize: () => {},
});

type Props = {
  text: ReactNode;
  type: EText;
  color?: ColorValue;
  font?: EFont;
  addStyles?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** In layout points. */
  maxTextWidth?: number;
  numberOfLines?: number;
  /** Whether the label lowers the size that it shares with others. */
  isContext?: boolean;
};

/** Shrinks, one unit after the other, until it keeps to its width and its lines. */
export function ResponsiveText({
  text,
  type,
  color,
  font,
  addStyles,
  containerStyle,
  maxTextWidth = Infinity,
  numberOfLines,
  isContext = false,
}: Props) {
  const isSystemFont = useIsSystemFont(text);
  const {fontSize: fullSize, lineHeight, ...look} = useStyles(createStyles, isSystemFont)[type];
  const {sharedFontSize, setSharedFontSize} = use(ResponsiveTextContext);
  const [size, setSize] = useState(fullSize);
  const [fitted, setFitted] = useState({text, font, fullSize});

  if (fitted.text !== text || fitted.font !== font || fitted.fullSize !== fullSize) {
    setFitted({text, font, fullSize});
    setSize(fullSize);
  }

  function shrinkToFit({nativeEvent: {lines}}: TextLayoutEvent) {
    const width = Math.max(...lines.map(line => line.width));
    const height = lines.reduce((sum, line) => sum + line.height, 0);
    const tallest = numberOfLines === undefined ? Infinity : lineHeight * numberOfLines + 4;
    const isOverflowing = width > maxTextWidth || height > tallest;
    if (!isOverflowing || size <= SMALLEST_FONT_SIZE) return;
    const smaller = Math.max(SMALLEST_FONT_SIZE, size - 1);
    setSize(smaller);
    if (isContext && smaller < (sharedFontSize ?? Infinity)) setSharedFontSize(smaller);
  }

  return (
    <View style={[styles.container, {maxHeight: lineHeight * (numberOfLines ?? 1.2) + 5}, containerStyle]}>
      <Text
        allowFontScaling={false}
        ellipsizeMode="clip"
        style={[
          look,
          font && getFontStyle(font, isSystemFont),
          color !== undefined && {color},
          {fontSize: sharedFontSize ?? size},
          addStyles,
        ]}
        onTextLayout={shrinkToFit}
      >
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({container: {justifyContent: 'center'}});
