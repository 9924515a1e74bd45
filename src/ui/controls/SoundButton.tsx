import {type StyleProp, type ViewStyle} from 'react-native';

import {SoundOff} from '#/assets/icons/SoundOff';
import {SoundOn} from '#/assets/icons/SoundOn';
import {VolumeMuted} from '#/assets/icons/VolumeMuted';
import {VolumeOn} from '#/assets/icons/VolumeOn';

import {PressableScale, type PressableScaleProps} from './PressableScale';

type Props = {
  isMuted: boolean;
  onPress: () => void;
  iconSize?: number;
  hitSlop?: PressableScaleProps['hitSlop'];
  addStyles?: StyleProp<ViewStyle>;
  testID?: string;
  look?: 'default' | 'refresh';
};

const ICONS = {
  default: {muted: SoundOff, on: SoundOn},
  refresh: {muted: VolumeMuted, on: VolumeOn},
};

export function SoundButton({
  isMuted,
  onPress,
  iconSize = 22,
  hitSlop = 15,
  addStyles,
  testID,
  look = 'default',
}: Props) {
  const Icon = ICONS[look][isMuted ? 'muted' : 'on'];
  return (
    <PressableScale
      testID={testID}
      accessibilityLabel={testID}
      hitSlop={hitSlop}
      focusRingRadius={iconSize}
      style={addStyles}
      onPress={onPress}
    >
      <Icon width={iconSize} height={iconSize} />
    </PressableScale>
  );
}
