import {View} from 'react-native';

import {ShimmerBox} from '#/ui/lists/ShimmerBox';

import {useHeroLayout} from './heroLayout';

/** Takes the hero's place until its series are there. */
export function CarouselSkeleton({squareMode}: {squareMode: boolean}) {
  const {width, height} = useHeroLayout(squareMode);
  return (
    <View testID="top_banner_skeleton" style={{width, height}}>
      <ShimmerBox style={{width, height, borderRadius: 20}} />
    </View>
  );
}
