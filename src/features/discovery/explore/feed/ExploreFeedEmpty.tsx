import {StyleSheet, View} from 'react-native';

import {ListPlaceholder} from '#/features/catalogue/grid/ListPlaceholder';
import {PlayerLoader} from '#/features/player/loading/PlayerLoader';

/** Until the first clips are there. They are asked for as long as the viewer stays. */
export const ExploreFeedEmpty = () => (
  <View style={styles.middle}>
    <ListPlaceholder offlineText="exploreOfflineText">
      <PlayerLoader bgColor="transparent" />
    </ListPlaceholder>
  </View>
);

const styles = StyleSheet.create({middle: {...StyleSheet.absoluteFill, justifyContent: 'center'}});
