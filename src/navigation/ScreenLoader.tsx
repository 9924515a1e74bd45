import {ActivityIndicator, StyleSheet, View} from 'react-native';

import {theme} from '#/core/theme/theme';

/** In place of a screen that is on its way. It goes at once: nothing must cover what has come. */
export const ScreenLoader = () => (
  <View style={styles.screen}>
    <ActivityIndicator size="large" color={theme.iconPrimary} />
  </View>
);

const styles = StyleSheet.create({
  screen: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: theme.bgPrimary},
});
