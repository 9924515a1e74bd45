import {type ComponentType} from 'react';
import {StyleSheet} from 'react-native';

import {type IconProps} from '#/assets/icons/createIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PressableScale, type PressableScaleProps} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

type Props = Pick<PressableScaleProps, 'testID' | 'accessibilityLabel' | 'onPress' | 'onFocus'> & {
  text: string;
  numberOfLines?: number;
  /** Tells what a press does. */
  icon: ComponentType<IconProps>;
};

/** A line of a bordered list. */
export function AccountRow({text, numberOfLines, icon: Icon, ...pressable}: Props) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <PressableScale accessibilityLabel={text} {...pressable} style={styles.row}>
      <CustomText
        text={text}
        type={EText.HeadlineRegular}
        color={theme.textPrimary}
        numberOfLines={numberOfLines}
        addStyles={styles.text}
      />
      <Icon width={styles.icon.width} color={theme.iconSecondary} />
    </PressableScale>
  );
}

const createStyles = () =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: horizontalScale(8),
      paddingVertical: verticalScale(9.5),
    },
    text: {flex: 1},
    icon: {width: horizontalScale(18)},
  });
