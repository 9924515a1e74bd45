import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {StarIcon} from '#/assets/icons/StarIcon';
import {moderateScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';

const GOLD = '#F5C04D';
const STARS = [1, 2, 3, 4, 5];

type Props = {rating: number; onRate: (rating: number) => void};

/** A star counts as soon as the finger is down. */
export function RatingStars({rating, onRate}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <View style={styles.row}>
      {STARS.map(star => (
        <PressableScale
          key={star}
          testID={`rate_us_star_${star}`}
          accessibilityRole="radio"
          accessibilityLabel={t('starsOfFive', {count: star})}
          accessibilityState={{checked: star === rating}}
          hitSlop={spacing.small}
          onPressIn={() => onRate(star)}
          onPress={() => onRate(star)}
        >
          <StarIcon {...styles.star} color={star <= rating ? GOLD : theme.iconInactive} />
        </PressableScale>
      ))}
    </View>
  );
}

function createStyles() {
  const star = moderateScale(32);
  return {
    star: {width: star, height: star},
    ...StyleSheet.create({row: {flexDirection: 'row', gap: moderateScale(spacing.screen)}}),
  };
}
