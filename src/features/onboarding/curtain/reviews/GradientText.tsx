import {useId, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Defs, LinearGradient, Stop, Svg, Text, TSpan} from 'react-native-svg';

import {type EFont} from '#/core/constants/enumerations/EFont';
import {theme} from '#/core/theme/theme';
import {type TextLine} from '#/platform/text/Text';
import {getTextShadow, type TextShadow} from '#/platform/text/textShadow';
import {CustomText} from '#/ui/text/CustomText';
import {getFontStyle} from '#/ui/text/fontStyle';
import {useIsSystemFont} from '#/ui/text/useIsSystemFont';

import {cutSegments, type TitleSegment} from './titleSegments';

export type GradientStop = {offset: number; color: string; opacity?: number};

type Props = {
  segments: readonly TitleSegment[];
  font: EFont;
  fontSize: number;
  lineHeight: number;
  letterSpacing?: number;
  /** From the top of each line to its foot. */
  stops: readonly GradientStop[];
  accentStops?: readonly GradientStop[];
  glow?: TextShadow;
};

/** From the middle of a line down to its letters' foot, in font sizes. */
const BASELINE = 0.35;

/** Centred text filled with light. Ordinary text that can't be seen breaks the lines, and is what screen readers read. */
export function GradientText({segments, font, fontSize, lineHeight, letterSpacing, ...look}: Props) {
  const {stops, accentStops = stops, glow} = look;
  const id = useId();
  const [lines, setLines] = useState<readonly TextLine[]>([]);
  const text = segments.map(segment => segment.text).join('');
  const {fontFamily, fontWeight} = getFontStyle(font, useIsSystemFont());
  let start = 0;
  return (
    <View style={styles.box}>
      <CustomText
        text={text}
        font={font}
        addStyles={[
          styles.ruler,
          {fontSize, lineHeight, letterSpacing, textAlign: 'center'},
          glow && getTextShadow(glow),
        ]}
        onTextLayout={({nativeEvent}) => setLines(nativeEvent.lines)}
      />
      <Svg style={styles.canvas} width="100%" height="100%">
        <Defs>
          {[stops, accentStops].map((list, index) => (
            <LinearGradient key={index} id={id + index} x1="0" y1="0" x2="0" y2="1">
              {list.map(({offset, color, opacity}) => (
                <Stop key={offset} offset={offset} stopColor={color} stopOpacity={opacity ?? 1} />
              ))}
            </LinearGradient>
          ))}
        </Defs>
        {lines.map(line => {
          const parts = cutSegments(segments, start, line.text.length);
          start += line.text.length;
          return (
            <Text
              key={line.y}
              x={line.x + line.width / 2}
              y={line.y + line.height / 2 + fontSize * BASELINE}
              textAnchor="middle"
              fontFamily={fontFamily}
              fontWeight={fontWeight as string}
              fontSize={fontSize}
              letterSpacing={letterSpacing}
            >
              {parts.map(({text: part, isAccent}, index) => (
                <TSpan key={index} fill={`url(#${id}${isAccent ? 1 : 0})`}>
                  {index === parts.length - 1 ? part.trimEnd() : part}
                </TSpan>
              ))}
            </Text>
          );
        })}
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {width: '100%'},
  ruler: {color: theme.textUnseen},
  canvas: {position: 'absolute', top: 0, left: 0, pointerEvents: 'none'},
});
