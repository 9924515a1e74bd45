import {type ColorValue, type StyleProp, Switch as PlatformSwitch, type ViewStyle} from 'react-native';

import {useColorTheme} from '#/core/theme/useColorTheme';

type Props = {
  value: boolean;
  onValueChange: (value: boolean) => void;
  trackColor?: {false: ColorValue; true: ColorValue};
  addStyles?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
};

export function Switch({value, onValueChange, trackColor, addStyles, accessibilityLabel, testID}: Props) {
  const {theme} = useColorTheme();
  return (
    <PlatformSwitch
      value={value}
      onValueChange={onValueChange}
      trackColor={trackColor ?? {false: theme.iconDisable, true: theme.btnAccent}}
      thumbColor={theme.textOnColor}
      {...{activeThumbColor: theme.textOnColor}}
      style={addStyles}
      aria-label={accessibilityLabel}
      testID={testID}
    />
  );
}
