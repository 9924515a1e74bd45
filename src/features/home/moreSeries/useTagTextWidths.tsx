import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {type EText} from '#/core/constants/enumerations/EText';
import {fontSize, horizontalScale} from '#/core/scaling/scaling';
import {isOnlyInSystemFont} from '#/platform/text/isOnlyInSystemFont';
import {measureTextWidth} from '#/platform/text/measureTextWidth';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';
import {createStyles} from '#/ui/text/textStyles';
import {useIsSystemFont} from '#/ui/text/useIsSystemFont';

/** By scale and text. */
type Widths = ReadonlyMap<string, number>;

const exactWidths = new Map<string, number>();
/** Of each text the last one, whatever the scale was then. */
const lastWidths = new Map<string, {width: number; textSize: number}>();

const createScaleKey = () => [fontSize(100), horizontalScale(100)].join('|');

const getTextSize = (scaleKey: string) => parseFloat(scaleKey);

const toKey = (scaleKey: string, text: string) => `${scaleKey}|${text}`;

/** After a change of scale it is estimated until the text has been measured again. */
export function getTagTextWidth(widths: Widths, scaleKey: string, text: string) {
  const last = lastWidths.get(text);
  return widths.get(toKey(scaleKey, text)) ?? (last && (last.width * getTextSize(scaleKey)) / last.textSize);
}

/** Measures each text once for each scale. The caller draws the `measurer`, which nobody sees. */
export function useTagTextWidths(texts: readonly string[], type: EText) {
  const scaleKey = useStyles(createScaleKey);
  const [widths, setWidths] = useState<Widths>(() => new Map(exactWidths));
  const isSystemFont = useIsSystemFont();
  const known = new Map(widths);
  const missing = [...new Set(texts)].filter(text => {
    const key = toKey(scaleKey, text);
    if (known.has(key)) return false;
    const style = createStyles(isSystemFont || isOnlyInSystemFont(text))[type];
    const width = measureTextWidth(text, style);
    if (width !== undefined) known.set(key, width);
    return width === undefined;
  });

  function keep(text: string, width: number) {
    exactWidths.set(toKey(scaleKey, text), width);
    lastWidths.set(text, {width, textSize: getTextSize(scaleKey)});
    if (missing.every(awaited => exactWidths.has(toKey(scaleKey, awaited)))) setWidths(new Map(exactWidths));
  }
  const measurer = missing.length > 0 && (
    <View style={styles.measurer} aria-hidden importantForAccessibility="no-hide-descendants">
      {missing.map(text => (
        <CustomText
          key={toKey(scaleKey, text)}
          text={text}
          type={type}
          color="transparent"
          numberOfLines={1}
          onTextLayout={({nativeEvent: {lines}}) => keep(text, lines[0]?.width ?? 0)}
        />
      ))}
    </View>
  );
  return {widths: known, scaleKey, measurer};
}

const styles = StyleSheet.create({
  measurer: {
    position: 'absolute',
    top: 0,
    left: -10_000,
    width: 2000,
    alignItems: 'flex-start',
    opacity: 0,
    pointerEvents: 'none',
  },
});
