import {StyleSheet, View} from 'react-native';

import {PROMPT_GROUND_END} from './promptGround';

/** Shows below a sheet's content while the sheet is beyond its height. */
export const SheetFiller = () => <View style={styles.filler} />;

const styles = StyleSheet.create({
  filler: {
    position: 'absolute',
    right: 0,
    bottom: -180,
    left: 0,
    height: 181,
    backgroundColor: PROMPT_GROUND_END,
  },
});
