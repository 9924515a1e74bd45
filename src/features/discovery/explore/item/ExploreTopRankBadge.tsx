import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {RightArrowIcon} from '#/assets/icons/RightArrowIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {BADGE_RED, INNER_RED} from '#/ui/media/badgePalette';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

/** The series' place in the chart. */
export function ExploreTopRankBadge({rank}: {rank: number}) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  return (
    <View style={styles.badge} testID="explore_top_rank">
      <CustomText
        text={t('topRankBadge', {0: rank})}
        type={EText.Caption3SemiBold}
        color={theme.textOnColor}
      />
      <RightArrowIcon width={8} color={theme.iconOnColor} />
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    badge: {
      alignSelf: 'flex-start',
      flexDirection: 'row',
      alignItems: 'center',
      gap: 2,
      minHeight: verticalScale(21),
      paddingHorizontal: horizontalScale(6),
      borderRadius: 4,
      borderTopWidth: 1,
      borderLeftWidth: 1,
      borderColor: INNER_RED,
      backgroundColor: BADGE_RED,
      boxShadow: '0 2px 2px rgba(0, 0, 0, 0.25)',
    },
  });
