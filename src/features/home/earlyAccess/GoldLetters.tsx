import {useId} from 'react';
import {StyleSheet, View} from 'react-native';
import {Defs, LinearGradient, Stop, Svg, Text} from 'react-native-svg';

import {EFont} from '#/core/constants/enumerations/EFont';
import {EText} from '#/core/constants/enumerations/EText';
import {theme} from '#/core/theme/theme';
import {CustomText} from '#/ui/text/CustomText';
import {getFontStyle} from '#/ui/text/fontStyle';
import {useIsSystemFont} from '#/ui/text/useIsSystemFont';

type Props = {text: string; textStyle: {fontSize: number; lineHeight: number; letterSpacing: number}};

const BASELINE = 0.35;

/** A line of text cast in gold. The plain text below the drawing gives it its size. */
export function GoldLetters({text, textStyle}: Props) {
  const id = useId();
  const {fontSize, lineHeight, letterSpacing} = textStyle;
  const {fontFamily, fontWeight} = getFontStyle(EFont.Caption5Bold, useIsSystemFont());
  return (
    <View>
      <CustomText
        text={text}
        type={EText.Title4Bold}
        numberOfLines={1}
        color={theme.textUnseen}
        addStyles={textStyle}
      />
      <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="1" y2="0.4">
            <Stop offset="0.037" stopColor="#DA8D10" />
            <Stop offset="0.525" stopColor="#F9F8AF" />
            <Stop offset="1" stopColor="#C88411" />
          </LinearGradient>
        </Defs>
        <Text
          x={0}
          y={lineHeight / 2 + fontSize * BASELINE}
          fill={`url(#${id})`}
          fontFamily={fontFamily}
          fontWeight={fontWeight as string}
          fontSize={fontSize}
          letterSpacing={letterSpacing}
        >
          {text}
        </Text>
      </Svg>
    </View>
  );
}
