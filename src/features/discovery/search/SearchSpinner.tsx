import {ActivityIndicator, StyleSheet} from 'react-native';

import {theme} from '#/core/theme/theme';

/** Below found series, while others are on their way. */
export const SearchSpinner = () => (
  <ActivityIndicator size="large" color={theme.textOnColor} style={styles.spinner} />
);

const styles = StyleSheet.create({spinner: {paddingVertical: 24}});
