import {type ComponentType} from 'react';
import {StyleSheet, View} from 'react-native';

import {type IconProps} from '#/assets/icons/createIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {deviceHeight, horizontalScale, isMultiWindowHeight, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {iconShadow} from '../controls/iconShadow';
import {textShadow} from '../controls/textShadow';

type Props = {
  testID: string;
  Icon: ComponentType<IconProps>;
  /** Design units by which the icon differs from the others. */
  widthChange?: number;
  heightChange?: number;
  label: string;
  labelType?: EText;
  onPress: () => void;
};

const ICON_SIZE = 36;

export function ActionButton({
  testID,
  Icon,
  widthChange = 0,
  heightChange = 0,
  label,
  labelType = EText.Caption4SemiBold,
  onPress,
}: Props) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles, widthChange, heightChange);
  return (
    <PressableScale
      testID={testID}
      accessibilityLabel={testID}
      hitSlop={4}
      style={styles.button}
      onPress={onPress}
    >
      <View style={iconShadow}>
        <Icon {...styles.icon} color={theme.iconPlayerPrimary} />
      </View>
      <CustomText
        text={label}
        type={labelType}
        color={theme.textPlayerPrimary}
        numberOfLines={1}
        addStyles={[textShadow, styles.label]}
      />
    </PressableScale>
  );
}

function createStyles(widthChange: number, heightChange: number) {
  const isTight = isMultiWindowHeight(deviceHeight);
  return StyleSheet.create({
    button: {
      alignItems: 'center',
      justifyContent: 'center',
      minWidth: horizontalScale(48),
      ...(isTight ? {minHeight: 48} : {paddingTop: verticalScale(6)}),
    },
    icon: {
      width: horizontalScale(ICON_SIZE + widthChange),
      height: verticalScale(ICON_SIZE + heightChange),
    },
    label: {textAlign: 'center'},
  });
}
