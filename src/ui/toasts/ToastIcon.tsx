import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {CancelCircleIcon} from '#/assets/icons/CancelCircleIcon';
import {CheckCircleIcon} from '#/assets/icons/CheckCircleIcon';
import {InfoCircleBlueIcon} from '#/assets/icons/InfoCircleBlueIcon';
import {WarningCircleIcon} from '#/assets/icons/WarningCircleIcon';

import {type ToastType} from './ToastType';

const ICONS = {
  success: {Icon: CheckCircleIcon, color: '#5EE18D'},
  warning: {Icon: WarningCircleIcon, color: '#FFC636'},
  error: {Icon: CancelCircleIcon, color: '#FB696A'},
  info: {Icon: InfoCircleBlueIcon, color: '#7FB8FF'},
};

type Props = {type: ToastType; additionalContainerStyles?: StyleProp<ViewStyle>};

export function ToastIcon({type, additionalContainerStyles}: Props) {
  const {Icon, color} = ICONS[type];
  return (
    <View style={[styles.disc, additionalContainerStyles]}>
      <Icon width={20} height={20} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: '#303746',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
