import {View} from 'react-native';

import {SkeletonLoader} from '#/ui/effects/SkeletonLoader';

import {useHeroLayout} from './heroLayout';

/** Takes the hero's place until its series are there. */
export function CarouselSkeleton({squareMode}: {squareMode: boolean}) {
  const {width, height} = useHeroLayout(squareMode);
  return (
    <View testID="top_banner_skeleton" style={{width, height}}>
      <SkeletonLoader style={{width, height, borderRadius: 20}} />
    </View>
  );
}
