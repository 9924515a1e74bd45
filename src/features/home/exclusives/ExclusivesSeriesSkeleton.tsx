import {View} from 'react-native';

import {ShimmerBox} from '#/ui/lists/ShimmerBox';
import {useStyles} from '#/ui/styles/useStyles';

import {createBlockStyles} from './ExclusivesSeriesBlock';

/** A block that is on its way. */
export function ExclusivesSeriesSkeleton() {
  const styles = useStyles(createBlockStyles);
  return (
    <View style={styles.block}>
      <ShimmerBox style={styles.poster} />
      <ShimmerBox style={styles.nameBar} />
    </View>
  );
}
