import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {Switch} from '#/ui/controls/Switch';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

type Props = {label: string; value: boolean; testID: string; onValueChange: (value: boolean) => void};

export function CheatsSwitchRow({label, value, testID, onValueChange}: Props) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <View style={styles.row}>
      <CustomText text={label} type={EText.TextMedium} color={theme.textPrimary} addStyles={styles.label} />
      <Switch value={value} accessibilityLabel={label} testID={testID} onValueChange={onValueChange} />
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    row: {flexDirection: 'row', alignItems: 'center', gap: horizontalScale(12), minHeight: 40},
    label: {flex: 1},
  });
