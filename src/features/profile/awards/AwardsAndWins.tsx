import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {MyAccountAwardsIcon} from '#/assets/icons/MyAccountAwardsIcon';
import {ADAPTIVE_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale} from '#/core/scaling/scaling';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {FocusableView} from '#/ui/focus/FocusableView';
import {Carousel, type CarouselRef} from '#/ui/lists/Carousel';
import {carouselSwipeTiming} from '#/ui/lists/carouselLayout';
import {useStyles} from '#/ui/styles/useStyles';

import {SectionTitle} from '../account/SectionTitle';
import {AwardCard, getAwardCardHeight} from './AwardCard';
import {AWARDS_DATA} from './awardsData';
import {openAward} from './openAward';

/** What the series have won. */
export function AwardsAndWins() {
  const {layoutBasis, width} = useDimensions();
  const styles = useStyles(createStyles, width);
  const carousel = useRef<CarouselRef>(null);
  const [currentIndex, setCurrentIndex] = useState(0);
  const [isFocused, setIsFocused] = useState(false);
  const current = AWARDS_DATA[currentIndex];
  return (
    <View>
      <SectionTitle title="awardsAndWins" icon={MyAccountAwardsIcon} />
      <FocusableView
        accessibilityLabel={current?.label}
        style={styles.carousel}
        onArrowKey={direction => carousel.current?.[direction]()}
        onActivate={() => current && openAward(current)}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
      >
        <Carousel
          key={layoutBasis}
          ref={carousel}
          loop
          data={AWARDS_DATA}
          keyExtractor={({url}) => url}
          itemSize={styles.step.width}
          animation={carouselSwipeTiming(200)}
          itemAnimation={sideBySide(styles.step.width, styles.step.marginLeft)}
          style={styles.carousel}
          onIndexChange={setCurrentIndex}
          renderItem={({item, index}) => (
            <AwardCard item={item} isHighlighted={isFocused && index === currentIndex} />
          )}
        />
      </FocusableView>
    </View>
  );
}

const sideBySide = (step: number, inset: number) => (position: number) => {
  'worklet';
  return {transform: [{translateX: inset + position * step}]};
};

const createStyles = (windowWidth: number) =>
  StyleSheet.create({
    carousel: {
      width: Math.min(windowWidth, horizontalScale(ADAPTIVE_MAX_WIDTH)),
      height: getAwardCardHeight(),
    },
    step: {width: horizontalScale(256 + 16), marginLeft: horizontalScale(16)},
  });
