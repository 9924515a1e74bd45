import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {Pressable, StyleSheet, View} from 'react-native';

import {EFont} from '#/core/constants/enumerations/EFont';
import {EText} from '#/core/constants/enumerations/EText';
import {theme} from '#/core/theme/theme';
import {capitalizeFirstLetter} from '#/ui/format/capitalizeFirstLetter';
import {CustomText} from '#/ui/text/CustomText';

import {clampDescription, type TextLine} from './clampDescription';

const LINES = 2;
const EXPANDED_LINES = 6;
const DOTS = '... ';
/** Of a bold character, in relation to the text's line height. */
const CHARACTER_WIDTH = 0.42;

type Props = {text: string; width: number; isExpanded: boolean; onToggle: () => void};

/** Two lines of it, and the rest after a tap. */
export function ExploreDescription({text, width, isExpanded, onToggle}: Props) {
  const {t} = useTranslation();
  const [measured, setMeasured] = useState<{
    text: string;
    width: number;
    lines: TextLine[];
    height: number;
  }>();
  if (!text) return null;
  const lines = measured?.text === text && measured.width === width ? measured.lines : [];
  const isLong = lines.length > LINES;
  const tail = capitalizeFirstLetter(t(isExpanded ? 'less' : 'more'));
  const shown = clampDescription({
    lines,
    maxLines: isExpanded ? EXPANDED_LINES : LINES,
    availableWidth: width,
    tailWidth: (DOTS.length + tail.length) * CHARACTER_WIDTH * (measured?.height ?? 0),
    alwaysShowsTail: isExpanded && isLong,
  });
  const hasTail = isLong || shown.isTruncated;
  return (
    <Pressable
      testID="explore_description"
      role="button"
      aria-label={text}
      aria-expanded={isExpanded}
      disabled={!hasTail}
      onPress={onToggle}
    >
      <View style={styles.probe} aria-hidden>
        <CustomText
          text={text}
          type={EText.Caption2Regular}
          addStyles={{width}}
          textBreakStrategy="simple"
          onTextLayout={({nativeEvent}) => {
            const height = nativeEvent.lines[0]?.height ?? 0;
            setMeasured(old =>
              old?.text === text && old.width === width && old.lines.length === nativeEvent.lines.length
                ? old
                : {text, width, lines: nativeEvent.lines, height},
            );
          }}
        />
      </View>
      <CustomText
        type={EText.Caption2Regular}
        color={theme.textOverlayPrimary}
        addStyles={{width, textAlign: 'justify'}}
        textBreakStrategy="simple"
      >
        {shown.text}
        {hasTail && (
          <>
            {shown.isTruncated ? DOTS : ' '}
            <CustomText
              text={tail}
              type={EText.Caption2Regular}
              font={EFont.Caption5Bold}
              color={theme.textOnColor}
            />
          </>
        )}
      </CustomText>
    </Pressable>
  );
}

const styles = StyleSheet.create({probe: {position: 'absolute', opacity: 0, pointerEvents: 'none'}});
