/*
 * Draws a bar with up to two buttons and a line of text, whichever the caller gives. It keeps no
 * state: texts, presses and the disabled state come in with the actions, and their order decides
 * the look. Its spacing follows the safe area and how low the window is.
 */
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {EText} from '#/core/constants/enumerations/EText';
import {CONTROL_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale, isPhoneDevice, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {Button} from '#/ui/controls/Button';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

/**
 * `testID` is also the key in the list, so the two actions need different ones.
 */
type Action = {text: string; testID: string; disabled?: boolean; onPress: () => void};

type Props = {
  /** Outlined, then filled. Without them only the line stands here. */
  actions?: readonly [Action, Action];
  /**
   * An empty text counts as none.
   */
  line?: string;
};

/** At the lower edge of the screens on which downloads are chosen. */
export function ActionBar({actions, line}: Props) {
  const {isLandscape} = useDimensions();
  // Only a phone on its side is short of height; a tablet in landscape keeps the full spacing.
  const styles = useStyles(createStyles, useSafeAreaInsets().bottom, isLandscape && isPhoneDevice());
  // Without this an empty bar would still show its padding and background. It comes after the
  // hooks, which must run in each render.
  if (!actions && !line) return null;
  return (
    <View style={styles.bar}>
      {actions && (
        <View style={styles.row}>
          {actions.map((action, index) => (
            <View key={action.testID} style={styles.half}>
              <Button
                {...action}
                type={EText.Title4Bold}
                btnColor={index === 0 ? 'transparent' : undefined}
                addStyles={[styles.button, index === 0 && styles.outlined]}
              />
            </View>
          ))}
        </View>
      )}
      {line && (
        <CustomText
          text={line}
          type={EText.CaptionRegular}
          color={theme.textTertiary}
          addStyles={styles.line}
        />
      )}
    </View>
  );
}

/**
 * With an inset of 21, a phone on its side gets 21 plus the scaled 6 below the content, where the
 * other case adds the scaled 12. Both halves have `flex: 1`, so the buttons are equally wide
 * whatever their texts, and `maxWidth` stops them from growing across a wide window.
 */
const createStyles = (safeBottom: number, isLow: boolean) =>
  StyleSheet.create({
    bar: {
      alignItems: 'center',
      gap: verticalScale(isLow ? 4 : 8),
      paddingTop: verticalScale(isLow ? 8 : 16),
      paddingHorizontal: horizontalScale(spacing.screen),
      paddingBottom: safeBottom + verticalScale(isLow ? 6 : 12),
      backgroundColor: theme.bgPrimary,
    },
    row: {flexDirection: 'row', gap: 13, width: '100%', maxWidth: CONTROL_MAX_WIDTH},
    half: {flex: 1},
    button: {borderRadius: moderateScale(8)},
    outlined: {borderWidth: 1, borderColor: theme.borderWhite40},
    line: {textAlign: 'center'},
  });
