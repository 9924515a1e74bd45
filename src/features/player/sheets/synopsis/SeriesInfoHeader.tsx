import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {EpisodesIcon} from '#/assets/icons/EpisodesIcon';
import {HeartFilledIcon} from '#/assets/icons/HeartFilledIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {fontSize, horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {formatNumber} from '#/ui/format/formatNumber';
import {PosterImage} from '#/ui/media/PosterImage';
import {radii, spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {useSeriesTexts} from './useSeriesTexts';

const POSTERS = {
  synopsis: {width: 64, height: 96, tagRows: 2},
  sheet: {width: 115, height: 173, tagRows: 3},
};
export type SeriesInfoVariant = keyof typeof POSTERS;

const TAG_GAP = 6;

type Props = {series: SeriesRecord; tags: readonly string[]; variant: SeriesInfoVariant};

export function SeriesInfoHeader({series, tags, variant}: Props) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles, variant);
  const {name, coverUrl} = useSeriesTexts(series);
  return (
    <View style={styles.box}>
      <CustomText
        text={name}
        type={EText.Title3SemiBold}
        color={theme.textPrimary}
        numberOfLines={2}
        testID="series_info_name"
      />
      <View style={styles.row}>
        <PosterImage uri={coverUrl} blurHash={series.coverBlurHash} style={styles.poster} />
        <View style={styles.column}>
          <View style={styles.figures}>
            <Figure icon={<HeartFilledIcon width={16} color={theme.iconSecondary} />}>
              {formatNumber(series.likes)}
            </Figure>
            {Boolean(series.totalEpisodes) && (
              <Figure icon={<EpisodesIcon width={16} color={theme.iconSecondary} />}>
                {series.totalEpisodes}
              </Figure>
            )}
          </View>
          <View style={styles.tags}>
            {tags.map(tag => (
              <View key={tag} style={styles.tag}>
                <CustomText text={tag} type={EText.Caption2Medium} color="#9FBFFF" numberOfLines={1} />
              </View>
            ))}
          </View>
        </View>
      </View>
    </View>
  );
}

function Figure({icon, children}: {icon: ReactNode; children: ReactNode}) {
  const {theme} = useColorTheme();
  return (
    <View style={figureStyle}>
      {icon}
      <CustomText text={children} type={EText.CaptionMedium} color={theme.textSecondary} />
    </View>
  );
}

const figureStyle = {flexDirection: 'row', alignItems: 'center', gap: spacing.tight} as const;

function createStyles(variant: SeriesInfoVariant) {
  const {width, height, tagRows} = POSTERS[variant];
  const tagHeight = fontSize(16) + 2 * spacing.tight;
  return StyleSheet.create({
    box: {gap: verticalScale(spacing.medium)},
    row: {flexDirection: 'row', gap: horizontalScale(spacing.medium)},
    poster: {width: horizontalScale(width), height: horizontalScale(height), borderRadius: radii.large},
    column: {flex: 1, gap: spacing.medium},
    figures: {flexDirection: 'row', gap: spacing.screen},
    tags: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: TAG_GAP,
      maxHeight: tagRows * (tagHeight + TAG_GAP) - TAG_GAP,
      overflow: 'hidden',
    },
    tag: {
      height: tagHeight,
      paddingHorizontal: spacing.small,
      justifyContent: 'center',
      borderRadius: radii.small,
      backgroundColor: '#6D71EB4D',
    },
  });
}
