import {StyleSheet, View} from 'react-native';

import {SkeletonLoader} from '#/ui/effects/SkeletonLoader';

import {type BannerLayout} from './bannerLayout';

/** A poster between the edges of two others. */
export function HomeCarouselSkeleton({layout: {width, poster, slide, parallax}}: {layout: BannerLayout}) {
  const neighbour = {...poster, transform: [{scale: parallax.parallaxAdjacentItemScale}]};
  const shift = slide - parallax.parallaxScrollingOffset;
  return (
    <View testID="home_carousel_skeleton" style={[styles.row, {width, height: poster.height}]}>
      {[-1, 0, 1].map(place => (
        <View key={place} style={[styles.box, {left: (width - poster.width) / 2 + place * shift}]}>
          <SkeletonLoader style={place === 0 ? poster : neighbour} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({row: {overflow: 'hidden'}, box: {position: 'absolute'}});
