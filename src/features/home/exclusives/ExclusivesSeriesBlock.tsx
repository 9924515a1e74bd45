import {StyleSheet, View} from 'react-native';

import {isPosterBadgesRedesignEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {SeriesBadges} from '#/features/catalogue/cards/SeriesBadges';
import {type SeriesCardProps} from '#/features/catalogue/cards/SeriesCardProps';
import {SeriesPressable} from '#/features/catalogue/cards/SeriesPressable';
import {PosterImage} from '#/ui/media/PosterImage';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

/** A poster of the exclusive series, and of the movies. It has badges where a surface is given. */
export function ExclusivesSeriesBlock(card: SeriesCardProps) {
  const styles = useStyles(createBlockStyles);
  const {item, badgeSurface} = card;
  return (
    <SeriesPressable {...card} borderRadius={styles.poster.borderRadius} style={styles.block}>
      <View style={styles.poster}>
        <PosterImage
          uri={item.coverUrl}
          blurHash={item.coverBlurHash}
          hideSkeletonLoader
          style={styles.picture}
        />
        {badgeSurface && isPosterBadgesRedesignEnabled() && (
          <SeriesBadges item={item} surface={badgeSurface} />
        )}
      </View>
      <CustomText
        text={item.name}
        type={EText.Caption2SemiBold}
        color={theme.textPrimary}
        numberOfLines={2}
        addStyles={styles.name}
      />
    </SeriesPressable>
  );
}

/** Also for the skeleton: its blocks stand where the posters will. */
export const createBlockStyles = () =>
  StyleSheet.create({
    block: {marginTop: verticalScale(8)},
    poster: {aspectRatio: 0.75, borderRadius: moderateScale(11), overflow: 'hidden'},
    picture: {width: '100%', height: '100%'},
    name: {
      // Two lines, so that the posters of a line stand even.
      minHeight: verticalScale(32),
      maxWidth: horizontalScale(101),
      marginTop: verticalScale(6),
    },
    nameBar: {height: verticalScale(32), marginTop: verticalScale(6), borderRadius: 4},
  });
