import {type ReactNode} from 'react';
import {type FocusEvent, StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {fontSize, horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {SeriesBadges} from '#/features/catalogue/cards/SeriesBadges';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {PressableScale} from '#/ui/controls/PressableScale';
import {removeTagsFromText} from '#/ui/format/removeTagsFromText';
import {type EBadgeSurface} from '#/ui/media/badgeRules';
import {PosterImage} from '#/ui/media/PosterImage';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

const LOOKS = {
  search: {title: EText.HeadlineBold, text: EText.Caption2Regular, areTagsLast: false},
  categories: {title: EText.HeadlineSemiBold, text: EText.CaptionRegular, areTagsLast: true},
};

type Props = {
  item: SeriesCard;
  look?: keyof typeof LOOKS;
  tags: readonly string[];
  testID?: string;
  badgeSurface?: EBadgeSurface;
  /** Beside the tags. */
  aside?: ReactNode;
  /** Over the poster. */
  children?: ReactNode;
  onPress: () => void;
  onFocus?: (event: FocusEvent) => void;
};

/** A series with what it is about, as lists of found series show it. */
export function SeriesRow({
  item,
  look = 'search',
  tags,
  testID,
  badgeSurface,
  aside,
  children,
  onPress,
  onFocus,
}: Props) {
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
    <PressableScale
      testID={testID}
      accessibilityLabel={item.name}
      focusRingRadius={styles.poster.borderRadius}
      focusRingOffset={0}
      style={styles.row}
      onPress={onPress}
      onFocus={onFocus}
    >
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
    </PressableScale>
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
