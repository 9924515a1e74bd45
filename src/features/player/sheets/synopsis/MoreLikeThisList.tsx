import {StyleSheet, View} from 'react-native';
import {ScrollView} from 'react-native-gesture-handler';

import {horizontalScale} from '#/core/scaling/scaling';
import {BulletPoster} from '#/features/catalogue/cards/BulletPoster';
import {PressableScale} from '#/ui/controls/PressableScale';
import {SkeletonLoader} from '#/ui/effects/SkeletonLoader';
import {buildBookTestID} from '#/ui/format/testIds';
import {SideSwipeArea} from '#/ui/lists/SideSwipeArea';
import {PosterImage} from '#/ui/media/PosterImage';
import {radii, spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';

import {SHEET_PADDING} from '../episodes/sheetLook';
import {openSimilarSeries} from './openSimilarSeries';
import {type SimilarSeries, useSimilarSeries} from './useSimilarSeries';

const PLACEHOLDERS = 5;

type Props = {
  seriesId: string;
  /** Titles. */
  tags: readonly string[];
  /** Closes what holds the row, before another series opens. */
  onClose: () => void;
};

export function MoreLikeThisList({seriesId, tags, onClose}: Props) {
  const styles = useStyles(createStyles);
  const items = useSimilarSeries(seriesId, tags);

  function open({videoId, name, originalName, coverUrl, seriesType}: SimilarSeries, index: number) {
    onClose();
    openSimilarSeries({videoId, name, originalName, coverUrl, seriesType}, index);
  }
  return (
    <SideSwipeArea testID="more_like_this">
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {items
          ? items.map((item, index) => (
              <PressableScale
                key={item.videoId}
                testID={buildBookTestID('more_like_this_book', index, items.length)}
                accessibilityLabel={item.name}
                style={styles.card}
                onPress={() => open(item, index)}
              >
                <PosterImage uri={item.coverUrl} blurHash={item.coverBlurHash} style={styles.poster} />
                <BulletPoster item={item} coverWidth={styles.poster.width} />
              </PressableScale>
            ))
          : Array.from({length: PLACEHOLDERS}, (_, index) => (
              <View key={index} style={styles.poster}>
                <SkeletonLoader />
              </View>
            ))}
      </ScrollView>
    </SideSwipeArea>
  );
}

function createStyles() {
  const poster = {
    width: horizontalScale(96),
    height: horizontalScale(144),
    borderRadius: radii.medium,
    overflow: 'hidden',
  } as const;
  return StyleSheet.create({
    row: {gap: spacing.small, paddingHorizontal: horizontalScale(SHEET_PADDING)},
    card: {borderRadius: radii.medium, overflow: 'hidden'},
    poster,
  });
}
