import {StyleSheet, View} from 'react-native';

import {useStyles} from '#/ui/styles/useStyles';

import {ShimmerBox} from '../frame/ShimmerBox';
import {createBlockStyles} from './ExclusivesSeriesBlock';

const ROWS = 3;

/** The grid while it is empty. */
export function ExclusivesSeriesSkeleton({numColumns}: {numColumns: number}) {
  const blockStyles = useStyles(createBlockStyles);
  return (
    <View style={styles.grid}>
      {Array.from({length: ROWS * numColumns}, (_, index) => (
        <View key={index} style={{width: `${100 / numColumns}%`}}>
          <View style={blockStyles.block}>
            <ShimmerBox style={blockStyles.poster} />
            <ShimmerBox style={blockStyles.nameBar} />
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({grid: {flexDirection: 'row', flexWrap: 'wrap'}});
