import {StyleSheet, Text, View} from 'react-native';

import {verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';

const FACES = ['😫', '😞', '😐', '😊', '😄'];

type Props = {
  /** 1 to 5; 0: none yet. */
  mark: number;
  onChoose: (mark: number) => void;
};

/** Five faces, from bad to good. */
export function EmotionRow({mark, onChoose}: Props) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <View role="radiogroup" style={[styles.frame, {borderColor: theme.btnInActive}]}>
      {FACES.map((face, index) => {
        const isChosen = mark === index + 1;
        return (
          <View
            key={face}
            style={[styles.cell, index > 0 && [styles.line, {borderColor: theme.btnInActive}]]}
          >
            <PressableScale
              testID={`feedback_face_${index + 1}`}
              accessibilityRole="radio"
              accessibilityLabel={face}
              accessibilityState={{checked: isChosen}}
              focusRingOffset={-4}
              style={[styles.face, isChosen && {backgroundColor: theme.btnAccent}]}
              onPress={() => onChoose(index + 1)}
            >
              <Text allowFontScaling={false} style={[styles.emoji, {color: theme.textPrimary}]}>
                {face}
              </Text>
            </PressableScale>
          </View>
        );
      })}
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    frame: {flexDirection: 'row', borderWidth: 1, borderRadius: 12, overflow: 'hidden'},
    cell: {flex: 1},
    line: {borderLeftWidth: 1},
    face: {alignItems: 'center', justifyContent: 'center', height: verticalScale(59)},
    emoji: {fontSize: 26, lineHeight: 40},
  });
