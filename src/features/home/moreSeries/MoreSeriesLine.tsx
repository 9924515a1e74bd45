/*
 * Places the cards of one masonry line at the offsets worked out before, and puts the section
 * title above the first line. The size function here also serves the layout, so measured and drawn
 * widths agree.
 */
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {horizontalScale} from '#/core/scaling/scaling';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {buildBookTestID} from '#/ui/format/testIds';
import {useStyles} from '#/ui/styles/useStyles';

import {type HomeRow} from '../rows/HomeRow';
import {HomeSectionTitle} from '../rows/HomeSectionTitle';
import {MoreSeriesCard} from './MoreSeriesCard';

export function getMasonrySizes(listWidth: number, columns: number) {
  const inset = horizontalScale(16);
  const gap = horizontalScale(8);
  // Without scaling, a list of 400 with two columns gives (400 - 32 - 8) / 2 = 180 for each card.
  return {inset, gap, cardWidth: (listWidth - 2 * inset - (columns - 1) * gap) / columns};
}

/** One line of the masonry; the first one brings the title. */
export function MoreSeriesLine({row: {section, masonry, testIdSectionPrefix}}: {row: HomeRow}) {
  const {t} = useTranslation();
  const {contentWidthWithoutRail} = useDimensions();
  // Only rows made by the masonry layout are drawn with this component, and those carry the
  // masonry data.
  const {line, columns, isFirst, total} = masonry!;
  const {inset, gap, cardWidth} = useStyles(getMasonrySizes, contentWidthWithoutRail, columns);
  // The line takes up only its own height; cards are absolute and may stand out of it. With the
  // 180 above, column 1 starts at 16 + 188 = 204.
  return (
    <>
      {isFirst && <HomeSectionTitle title={section.title || t('mostPopular')} />}
      <View style={[styles.line, {height: line.height}]}>
        {line.cards.map(card => (
          <View
            key={card.item.videoId}
            style={{position: 'absolute', top: card.top, left: inset + card.column * (cardWidth + gap)}}
          >
            <MoreSeriesCard
              card={card}
              width={cardWidth}
              testID={testIdSectionPrefix && buildBookTestID(testIdSectionPrefix, card.index, total)}
            />
          </View>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  // Cards of the line above reach into it.
  line: {pointerEvents: 'box-none'},
});
