import {StyleSheet, View} from 'react-native';

import {PROMPT_GROUND_END} from './promptGround';

export const SheetFiller = () => <View style={styles.edge} />;

const styles = StyleSheet.create({
  edge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: 1,
    backgroundColor: PROMPT_GROUND_END,
    // A view down there would be something to scroll to.
    boxShadow: `0 90px 0 90px ${PROMPT_GROUND_END}`,
  },
});
