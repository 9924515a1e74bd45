import {ActivityIndicator, StyleSheet, View} from 'react-native';

import {horizontalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useStyles} from '#/ui/styles/useStyles';

type Props = {isSelected: boolean; isBusy: boolean};

export function RadioMark({isSelected, isBusy}: Props) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  if (isSelected && isBusy)
    return (
      <View style={[styles.ring, {borderColor: 'transparent'}]}>
        <ActivityIndicator size="small" color={theme.iconPrimary} />
      </View>
    );
  return (
    <View style={[styles.ring, {borderColor: isSelected ? theme.iconPrimary : theme.iconTertiary}]}>
      {isSelected && <View style={[styles.dot, {backgroundColor: theme.iconPrimary}]} />}
    </View>
  );
}

const circle = (size: number) => ({
  width: horizontalScale(size),
  height: horizontalScale(size),
  borderRadius: horizontalScale(size / 2),
});

const createStyles = () =>
  StyleSheet.create({
    ring: {...circle(26), alignItems: 'center', justifyContent: 'center', borderWidth: 1.5},
    dot: circle(16),
  });
