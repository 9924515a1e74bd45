import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {MyAccountAwardsIcon} from '#/assets/icons/MyAccountAwardsIcon';
import {ADAPTIVE_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale} from '#/core/scaling/scaling';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {carouselSwipeTiming} from '#/ui/lists/carouselLayout';
import {FocusableCarousel} from '#/ui/lists/FocusableCarousel';
import {useStyles} from '#/ui/styles/useStyles';

import {SectionTitle} from '../account/SectionTitle';
import {AwardCard, getAwardCardHeight} from './AwardCard';
import {AWARDS_DATA} from './awardsData';
import {openAward} from './openAward';

/** What the series have won. */
export function AwardsAndWins() {
  const {width} = useDimensions();
  const styles = useStyles(createStyles, width);
  const [currentIndex, setCurrentIndex] = useState(0);
  const current = AWARDS_DATA[currentIndex];
  return (
    <View>
      <SectionTitle title="awardsAndWins" icon={MyAccountAwardsIcon} />
      <FocusableCarousel
        loop
        data={AWARDS_DATA}
        activeIndex={currentIndex}
        accessibilityLabel={current?.label}
        highlightsItem
        keyExtractor={({url}) => url}
        itemSize={styles.step.width}
        animation={carouselSwipeTiming(200)}
        itemAnimation={sideBySide(styles.step.width, styles.step.marginLeft)}
        style={styles.carousel}
        onIndexChange={setCurrentIndex}
        onChoose={() => current && openAward(current)}
        renderItem={({item, isHighlighted}) => <AwardCard item={item} isHighlighted={isHighlighted} />}
      />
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
