import {StyleSheet, View} from 'react-native';

import {ProfileSectionsWatchHistoryIcon} from '#/assets/icons/ProfileSectionsWatchHistoryIcon';
import {horizontalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {HomePoster} from '#/features/catalogue/cards/HomePoster';
import {getHomePosterSize} from '#/features/catalogue/cards/posterBox';
import {WatchedProgress} from '#/features/catalogue/cards/WatchedProgress';
import {CardRow} from '#/features/catalogue/rows/CardRow';
import {selectWatchedSeries} from '#/features/library/history/continueWatchingSeries';
import {useWatchHistoryPages} from '#/features/library/history/useWatchHistoryPages';
import {useStyles} from '#/ui/styles/useStyles';

import {ProfileSectionHeader} from '../me/ProfileSectionHeader';

/** What the viewer has watched, newest first. */
export function WatchHistory() {
  const {size, inset} = useStyles(createSizes);
  const series = useAppSelector(selectWatchedSeries);
  const fetchNextPage = useWatchHistoryPages();
  if (series?.length === 0) return null;
  return (
    <View>
      <ProfileSectionHeader title="watchHistory" icon={ProfileSectionsWatchHistoryIcon} />
      <CardRow
        id="profile-watch-history"
        series={series}
        size={size}
        leadingInset={inset}
        place="Watch History"
        section="Me Tab"
        renderCard={card => (
          <HomePoster {...card} testID={`profile_watch_history_item_${card.index + 1}`}>
            <View style={styles.cover} testID={`profile_watch_history_progress_${card.index + 1}`}>
              <WatchedProgress seriesId={card.item.videoId} />
            </View>
          </HomePoster>
        )}
        onEndReached={fetchNextPage}
      />
    </View>
  );
}

const createSizes = () => ({
  size: {...getHomePosterSize(), gap: horizontalScale(8)},
  inset: horizontalScale(16),
});

const styles = StyleSheet.create({cover: {...StyleSheet.absoluteFill, pointerEvents: 'none'}});
