import {StyleSheet, View} from 'react-native';

const COLOR = '#08081A';

/** Shows below a sheet's content while the sheet is beyond its height. */
export const SheetFiller = () => <View style={styles.edge} />;

const styles = StyleSheet.create({
  edge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: 1,
    backgroundColor: COLOR,
    // A view down there would be something to scroll to in a browser.
    boxShadow: `0 90px 0 90px ${COLOR}`,
  },
});
