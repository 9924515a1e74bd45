import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {fontSize, horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {SeriesBadges} from '#/features/catalogue/cards/SeriesBadges';
import {type SeriesCardProps} from '#/features/catalogue/cards/SeriesCardProps';
import {SeriesPressable} from '#/features/catalogue/cards/SeriesPressable';
import {removeTagsFromText} from '#/ui/format/removeTagsFromText';
import {PosterImage} from '#/ui/media/PosterImage';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

const LOOKS = {
  search: {title: EText.HeadlineBold, text: EText.Caption2Regular, areTagsLast: false},
  categories: {title: EText.HeadlineSemiBold, text: EText.CaptionRegular, areTagsLast: true},
};

type Props = SeriesCardProps & {
  fromSearch?: boolean;
  fromAttributionLink?: boolean;
  look?: keyof typeof LOOKS;
  tags: readonly string[];
  /** Beside the tags. */
  aside?: ReactNode;
  /** Over the poster. */
  children?: ReactNode;
};

/** A series with what it is about, as lists of found series show it. */
export function SeriesRow({look = 'search', tags, aside, children, ...card}: Props) {
  const {item, badgeSurface} = card;
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const {title, text, areTagsLast} = LOOKS[look];
  const chips = tags.length > 0 && (
    <View style={styles.tags}>
      {tags.map(tag => (
        <View key={tag} style={styles.tag}>
          <CustomText text={tag} type={EText.Caption2Regular} color="#9FBFFF" numberOfLines={1} />
        </View>
      ))}
    </View>
  );
  return (
    <SeriesPressable {...card} borderRadius={styles.poster.borderRadius} style={styles.row}>
      <View style={styles.poster}>
        <PosterImage uri={item.coverUrl} blurHash={item.coverBlurHash} style={StyleSheet.absoluteFill} />
        <SeriesBadges item={item} surface={badgeSurface} />
        {children}
      </View>
      <View style={styles.texts}>
        <CustomText
          text={item.name}
          type={title}
          color={theme.textPrimary}
          numberOfLines={1}
          ellipsizeMode="tail"
        />
        {!areTagsLast && chips}
        <CustomText
          text={removeTagsFromText(item.description ?? '')}
          type={text}
          color={theme.textSecondary}
          numberOfLines={3}
          ellipsizeMode="tail"
        />
        {areTagsLast && (
          <View style={styles.end}>
            {chips}
            {aside}
          </View>
        )}
      </View>
    </SeriesPressable>
  );
}

const createStyles = () => {
  const height = verticalScale(126);
  const tagHeight = Math.max(verticalScale(20), fontSize(16));
  return StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: horizontalScale(12),
      marginVertical: verticalScale(8),
    },
    poster: {
      width: (height * 2) / 3,
      height,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: moderateScale(4),
      overflow: 'hidden',
    },
    texts: {flex: 1, gap: verticalScale(6)},
    end: {flexDirection: 'row', alignItems: 'center', gap: horizontalScale(6)},
    // A second tag that doesn't fit beside the first isn't seen.
    tags: {
      flexShrink: 1,
      flexDirection: 'row',
      flexWrap: 'wrap',
      columnGap: moderateScale(8),
      height: tagHeight,
      overflow: 'hidden',
    },
    tag: {
      maxWidth: '100%',
      height: tagHeight,
      justifyContent: 'center',
      paddingHorizontal: horizontalScale(8),
      borderRadius: moderateScale(4),
      backgroundColor: 'rgba(109, 113, 235, 0.2)',
    },
  });
};
