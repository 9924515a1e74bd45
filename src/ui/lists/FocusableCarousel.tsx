import {type ReactNode, type RefObject, useRef, useState} from 'react';

import {FocusableView} from '#/ui/focus/FocusableView';

import {Carousel, type CarouselProps, type CarouselRef, type CarouselSlide} from './Carousel';

type Props<Item> = Omit<CarouselProps<Item>, 'ref' | 'renderItem'> & {
  ref?: RefObject<CarouselRef | null>;
  activeIndex: number;
  /** The active item's. */
  accessibilityLabel: string | undefined;
  onChoose: (index: number) => void;
  /** Told of every touch and arrow key, before anything moves. */
  onViewerMove?: () => void;
  /** The active item shows the keyboard's focus, in place of the browser's outline. */
  highlightsItem?: boolean;
  /** `press` chooses the active item, and brings any other one to the middle. */
  renderItem: (slide: CarouselSlide<Item> & {isHighlighted: boolean; press: () => void}) => ReactNode;
};

/** A carousel that is one stop of the keyboard's focus: arrow keys move it, Enter chooses the active item. */
export function FocusableCarousel<Item>({
  ref,
  activeIndex,
  accessibilityLabel,
  onChoose,
  onViewerMove,
  highlightsItem = false,
  renderItem,
  ...props
}: Props<Item>) {
  const ownCarousel = useRef<CarouselRef>(null);
  const carousel = ref ?? ownCarousel;
  const [hasFocus, setHasFocus] = useState(false);

  function press(index: number) {
    if (index === activeIndex) onChoose(index);
    else carousel.current?.scrollTo({index, animated: true});
  }
  return (
    <FocusableView
      // Without a role browsers keep the label to themselves.
      role="group"
      accessibilityLabel={accessibilityLabel}
      style={props.style}
      onStartShouldSetResponderCapture={() => {
        onViewerMove?.();
        return false;
      }}
      onArrowKey={direction => {
        onViewerMove?.();
        carousel.current?.[direction]();
      }}
      onActivate={() => onChoose(activeIndex)}
      onFocus={highlightsItem ? () => setHasFocus(true) : undefined}
      onBlur={() => setHasFocus(false)}
    >
      <Carousel
        {...props}
        ref={carousel}
        renderItem={slide =>
          renderItem({
            ...slide,
            isHighlighted: hasFocus && slide.index === activeIndex,
            press: () => press(slide.index),
          })
        }
      />
    </FocusableView>
  );
}
