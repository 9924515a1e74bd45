import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {type SeriesCardProps} from '#/features/catalogue/cards/SeriesCardProps';
import {SeriesPressable} from '#/features/catalogue/cards/SeriesPressable';
import {removeTagsFromText} from '#/ui/format/removeTagsFromText';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {WatchedCover} from './WatchedCover';
import {WatchedLine} from './WatchedLine';

/** The only series that the viewer has begun has room to tell what it is about. */
export function SingleSeriesCard(card: SeriesCardProps) {
  const {item} = card;
  const [tagTitle] = item.tagTitles;
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <SeriesPressable {...card} borderRadius={moderateScale(6)} style={styles.card}>
      <WatchedCover series={item} borderRadius={moderateScale(6)} />
      <View style={styles.texts}>
        <CustomText text={item.name} type={EText.HeadlineBold} color={theme.textPrimary} numberOfLines={1} />
        <View style={styles.facts}>
          {tagTitle !== undefined && (
            <View style={styles.tag}>
              <CustomText text={tagTitle} type={EText.CaptionMedium} color="#9FBFFF" numberOfLines={1} />
            </View>
          )}
          <WatchedLine series={item} />
        </View>
        <CustomText
          text={removeTagsFromText(item.description ?? '')}
          type={EText.CaptionMedium}
          color={theme.textSecondary}
          numberOfLines={5}
          ellipsizeMode="tail"
        />
      </View>
    </SeriesPressable>
  );
}

const createStyles = () =>
  StyleSheet.create({
    card: {flexDirection: 'row', alignItems: 'center', gap: horizontalScale(12)},
    texts: {flex: 1, gap: verticalScale(6)},
    facts: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: horizontalScale(8)},
    tag: {
      flexShrink: 1,
      paddingVertical: verticalScale(2),
      paddingHorizontal: horizontalScale(8),
      borderRadius: moderateScale(4),
      backgroundColor: 'rgba(69, 0, 255, 0.35)',
    },
  });
