import {
  type ColorValue,
  Pressable,
  type StyleProp,
  StyleSheet,
  Switch as PlatformSwitch,
  type ViewStyle,
} from 'react-native';

import {useColorTheme} from '#/core/theme/useColorTheme';

type Props = {
  value: boolean;
  onValueChange: (value: boolean) => void;
  trackColor?: {false: ColorValue; true: ColorValue};
  addStyles?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
};

/** A touch anywhere in the view around it counts: the switch itself is small for a finger. */
export function Switch({value, onValueChange, trackColor, addStyles, accessibilityLabel, testID}: Props) {
  const {theme} = useColorTheme();
  return (
    <>
      <Pressable tabIndex={-1} aria-hidden style={styles.row} onPress={() => onValueChange(!value)} />
      <PlatformSwitch
        value={value}
        onValueChange={onValueChange}
        trackColor={trackColor ?? {false: theme.iconDisable, true: theme.btnAccent}}
        thumbColor={theme.textOnColor}
        {...{activeThumbColor: theme.textOnColor}}
        style={[styles.switch, addStyles]}
        aria-label={accessibilityLabel}
        testID={testID}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: {...StyleSheet.absoluteFill, zIndex: 1},
  switch: {zIndex: 1},
});
