import {type Insets, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

type Props = {
  text: string;
  textType?: EText;
  hitSlop?: Insets;
  additionalContainerStyle?: StyleProp<ViewStyle>;
  testID: string;
  onPress: () => void;
};

export function CheatsModalButton({
  text,
  textType = EText.Title4Bold,
  hitSlop,
  additionalContainerStyle,
  testID,
  onPress,
}: Props) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <PressableScale
      testID={testID}
      accessibilityLabel={text}
      hitSlop={hitSlop}
      focusRingOffset={-2}
      style={[styles.button, {backgroundColor: theme.btnAccent}, additionalContainerStyle]}
      onPress={onPress}
    >
      <CustomText text={text} type={textType} color={theme.textPrimary} addStyles={styles.text} />
    </PressableScale>
  );
}

const createStyles = () =>
  StyleSheet.create({
    button: {
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: verticalScale(44),
      paddingVertical: verticalScale(8),
      paddingHorizontal: horizontalScale(12),
      borderRadius: moderateScale(12),
    },
    text: {textAlign: 'center'},
  });
