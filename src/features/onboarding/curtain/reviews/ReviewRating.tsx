import {StyleSheet, View} from 'react-native';

import {ReviewsLoaderStar} from '#/assets/pictures/ReviewsLoaderStar';
import {horizontalScale} from '#/core/scaling/scaling';
import {useStyles} from '#/ui/styles/useStyles';

/** Four stars and what the review gives of the fifth. */
export function ReviewRating({rating}: {rating: number}) {
  const {size, ...styles} = useStyles(createStyles);
  const share = Math.min(Math.max(rating - 4, 0), 1);
  return (
    <View style={styles.row}>
      {[0, 1, 2, 3].map(star => (
        <ReviewsLoaderStar key={star} width={size} />
      ))}
      <View>
        <ReviewsLoaderStar width={size} opacity={0.28} />
        <View style={[styles.part, {width: size * share}]}>
          <ReviewsLoaderStar width={size} />
        </View>
      </View>
    </View>
  );
}

const createStyles = () => ({
  size: horizontalScale(14),
  ...StyleSheet.create({
    row: {flexDirection: 'row', gap: horizontalScale(2)},
    part: {position: 'absolute', top: 0, left: 0, bottom: 0, overflow: 'hidden'},
  }),
});
