import {StyleSheet} from 'react-native';

import {fontSize, horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {type SeriesCardProps} from '#/features/catalogue/cards/SeriesCardProps';
import {SeriesPressable} from '#/features/catalogue/cards/SeriesPressable';
import {useStyles} from '#/ui/styles/useStyles';

import {WatchedCover} from './WatchedCover';
import {WatchedLine} from './WatchedLine';

export const getMultiSeriesCardSize = () => ({
  width: horizontalScale(104),
  height: 1.5 * horizontalScale(104) + verticalScale(2) + fontSize(18),
  gap: horizontalScale(8),
  borderRadius: moderateScale(4),
});

/** One of several series that the viewer has begun. */
export function MultiSeriesCard(card: SeriesCardProps) {
  const {width, borderRadius} = useStyles(getMultiSeriesCardSize);
  const styles = useStyles(createStyles);
  return (
    <SeriesPressable {...card} borderRadius={borderRadius} style={[styles.card, {width}]}>
      <WatchedCover series={card.item} borderRadius={borderRadius} />
      <WatchedLine series={card.item} />
    </SeriesPressable>
  );
}

const createStyles = () => StyleSheet.create({card: {gap: verticalScale(2)}});
