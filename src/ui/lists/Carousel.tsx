import {type Ref} from 'react';
import {
  Carousel as PackageCarousel,
  type CarouselPanGesture,
  type CarouselProps,
  type CarouselRef,
} from 'react-native-reanimated-carousel';

/** Leaves vertical swipes to the list around it. */
export function Carousel<Item>({
  onConfigurePanGesture,
  ...props
}: CarouselProps<Item> & {ref?: Ref<CarouselRef>}) {
  function configure(gesture: CarouselPanGesture) {
    if (props.orientation !== 'vertical') gesture.config.touchAction = 'pan-y';
    onConfigurePanGesture?.(gesture);
  }
  return <PackageCarousel {...(props as CarouselProps<Item>)} onConfigurePanGesture={configure} />;
}
