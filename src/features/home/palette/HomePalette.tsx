import {View} from 'react-native';

import {useSeriesCards} from '#/features/catalogue/cards/useSeriesCards';
import {SkeletonLoader} from '#/ui/effects/SkeletonLoader';
import {buildBookTestID} from '#/ui/format/testIds';

import {useBannerItems} from '../hero/useBannerItems';
import {PaletteCell} from './PaletteCell';
import {usePaletteStyles} from './paletteStyles';

const SIZE = 9;

type Props = {
  /** Kept free above the palette. */
  paddingTop: number;
};

/** Up to nine featured series at once, in place of the hero. */
export function HomePalette({paddingTop}: Props) {
  const styles = usePaletteStyles();
  const items = useSeriesCards(useBannerItems(SIZE));
  if (items.length === 0) return <PaletteSkeleton paddingTop={paddingTop} />;
  return (
    <View style={[styles.grid, {marginTop: paddingTop}]}>
      {items.map((item, index) => (
        <PaletteCell
          key={item.videoId}
          item={item}
          index={index}
          testID={buildBookTestID('palette_book', index, items.length)}
        />
      ))}
    </View>
  );
}

export function PaletteSkeleton({paddingTop}: Props) {
  const styles = usePaletteStyles();
  return (
    <View style={[styles.grid, {marginTop: paddingTop}]}>
      {Array.from({length: SIZE}, (_, index) => (
        <View key={index} style={styles.cell}>
          <SkeletonLoader style={styles.cover} />
          <View style={styles.title} />
        </View>
      ))}
    </View>
  );
}
