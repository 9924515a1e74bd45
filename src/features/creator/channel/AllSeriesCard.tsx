import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {fontSize, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {type SeriesCardProps} from '#/features/catalogue/cards/SeriesCardProps';
import {SeriesPressable} from '#/features/catalogue/cards/SeriesPressable';
import {SkeletonLoader} from '#/ui/effects/SkeletonLoader';
import {ViewWithInnerBorder} from '#/ui/effects/ViewWithInnerBorder';
import {PosterImage} from '#/ui/media/PosterImage';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {getPosterRadius} from '../kit/KelvoranPoster';

export function AllSeriesCard(card: SeriesCardProps) {
  const styles = useStyles(createStyles);
  const {item} = card;
  const {borderRadius} = styles.poster;
  return (
    <SeriesPressable {...card} borderRadius={borderRadius} style={styles.card}>
      <ViewWithInnerBorder
        style={styles.poster}
        borderColor={theme.borderWhite10}
        borderRadius={borderRadius}
      >
        <PosterImage uri={item.coverUrl} blurHash={item.coverBlurHash} style={StyleSheet.absoluteFill} />
      </ViewWithInnerBorder>
      <CustomText
        text={item.name}
        type={EText.Caption4Medium}
        color={theme.textPrimary}
        numberOfLines={2}
        addStyles={styles.name}
      />
    </SeriesPressable>
  );
}

export function AllSeriesSkeleton() {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.card}>
      <SkeletonLoader style={styles.poster} />
      <View style={styles.name} />
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    card: {gap: verticalScale(8), marginBottom: verticalScale(14)},
    poster: {aspectRatio: 2 / 3, borderRadius: getPosterRadius(), overflow: 'hidden'},
    // Two lines, so that the posters of a line stand even.
    name: {minHeight: fontSize(2 * 15)},
  });
