import {Pressable, StyleSheet, View} from 'react-native';

import {theme} from '#/core/theme/theme';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';

import {KelvoranPoster} from '../kit/KelvoranPoster';

type Props = {
  series: SeriesCard;
  width: number;
  height: number;
  testID: string;
  onPress: () => void;
};

export const SpotlightSlide = ({series, width, height, testID, onPress}: Props) => (
  <View style={styles.page}>
    <Pressable
      testID={testID}
      role="button"
      aria-label={series.name}
      // The carousel itself is the keyboard's stop.
      tabIndex={-1}
      style={{width, height}}
      onPress={onPress}
    >
      <KelvoranPoster item={series} width={width} height={height} borderColor={theme.borderMainTertiary} />
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  // Narrower than the poster, which reaches beyond it on both sides.
  page: {flex: 1, alignItems: 'center', pointerEvents: 'box-none'},
});
