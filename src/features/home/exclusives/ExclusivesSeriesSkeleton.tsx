/*
 * Draws the placeholder of one exclusives block, a poster and a name bar, from the real block's
 * style factory, so changing those styles changes both.
 */
import {View} from 'react-native';

import {SkeletonLoader} from '#/ui/effects/SkeletonLoader';
import {useStyles} from '#/ui/styles/useStyles';

import {createBlockStyles} from './ExclusivesSeriesBlock';

/** A block that is on its way. */
export function ExclusivesSeriesSkeleton() {
  const styles = useStyles(createBlockStyles);
  return (
    <View style={styles.block}>
      <SkeletonLoader style={styles.poster} />
      <SkeletonLoader style={styles.nameBar} />
    </View>
  );
}
