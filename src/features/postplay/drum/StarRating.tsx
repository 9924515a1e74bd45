import {StyleSheet, View} from 'react-native';

import {StarHalfIcon} from '#/assets/icons/StarHalfIcon';
import {StarIcon} from '#/assets/icons/StarIcon';

const STARS = [0, 1, 2, 3, 4];

/** To the nearest half below. */
export function StarRating({starsCount}: {starsCount: number}) {
  const whole = Math.floor(starsCount);
  const hasHalf = starsCount - whole >= 0.5;
  return (
    <View style={styles.row}>
      {STARS.map(place =>
        hasHalf && place === whole ? (
          <StarHalfIcon key={place} width={16} />
        ) : (
          <StarIcon key={place} width={16} color={place < whole ? '#FFCB36' : 'rgba(255, 255, 255, 0.2)'} />
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({row: {flexDirection: 'row', gap: 2}});
