import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {RightArrowIcon} from '#/assets/icons/RightArrowIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {isEpisodePlaceholder} from '#/core/records/EpisodeRecord';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {type CellLayerProps} from '#/features/player/cell/CellLayer';
import {textShadow} from '#/features/player/controls/textShadow';
import {openHomeGenre} from '#/navigation/links/openHomeGenre';
import {useHasBeen} from '#/navigation/modals/useHasBeen';
import {selectorMainScreenTopChartRank} from '#/state/home/mainScreenSelectors';
import {PressableScale} from '#/ui/controls/PressableScale';
import {touchTarget} from '#/ui/controls/touchTarget';
import {useNavigationBarInset} from '#/ui/dimensions/useNavigationBarInset';
import {GradientView} from '#/ui/effects/GradientView';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {WATCHED_AFTER} from '../feed/explorePlaylist';
import {goToSeries, type WayIntoSeries} from '../feed/goToSeries';
import {useAutoPlayCountdown, useHasPlayedFor} from './autoPlay';
import {BadgeRow} from './BadgeRow';
import {ExploreAutoPlayCountdown} from './ExploreAutoPlayCountdown';
import {ExploreDescription} from './ExploreDescription';
import {ExploreFeedWatchNowButton} from './ExploreFeedWatchNowButton';
import {ExploreTopRankBadge} from './ExploreTopRankBadge';
import {useBadges} from './useBadges';
import {useWatchNowSizes} from './useWatchNowSizes';

const SHADE = ['rgba(12, 12, 14, 0)', 'rgba(12, 12, 14, 0.42)', 'rgba(12, 12, 14, 1)'];

/** What the series is, and the ways into it. */
export function ExploreFeedFooterV2({cell, controls, onFooterLayout}: CellLayerProps) {
  const {series, video, index} = cell;
  const {progress, isInViewport} = controls;
  const dispatch = useAppDispatch();
  const topRank = useAppSelector(state => selectorMainScreenTopChartRank(state, series.videoId));
  const badges = useBadges(series);
  const secondsLeft = useAutoPlayCountdown(progress, video.chapterId, isInViewport);
  const isWatched = useHasBeen(useHasPlayedFor(progress, WATCHED_AFTER));
  const [isExpanded, setIsExpanded] = useState(false);
  const sizes = useWatchNowSizes();
  const inset = Math.max(useNavigationBarInset().bottomInset, useSafeAreaInsets().bottom);
  const styles = useStyles(createStyles, sizes, inset);
  if (isEpisodePlaceholder(video)) return null;

  const open = (way: WayIntoSeries) =>
    goToSeries({series, episode: video, index, position: progress.get().position}, way);
  const openTag = (slug: string) => dispatch(openHomeGenre(slug));
  return (
    <View style={styles.band} onLayout={onFooterLayout}>
      {!sizes.isColumnBeside && <GradientView colors={SHADE} style={styles.shade} />}
      <View style={styles.column}>
        <View style={styles.texts}>
          {topRank !== null && <ExploreTopRankBadge rank={topRank} />}
          <PressableScale
            testID="explore_title_btn"
            accessibilityLabel={series.name}
            style={[styles.title, touchTarget]}
            onPress={() => open('for_you_name')}
          >
            <CustomText
              text={series.name}
              type={EText.Title4Bold}
              color={theme.textOnColor}
              numberOfLines={2}
              addStyles={[textShadow, styles.name]}
            />
            <RightArrowIcon width={styles.arrow.width} color={theme.iconOnColor} />
          </PressableScale>
          <BadgeRow badges={badges} width={styles.line.width} onTagPress={openTag} />
          <ExploreDescription
            text={series.description ?? ''}
            width={styles.line.width}
            isExpanded={isExpanded}
            onToggle={() => setIsExpanded(!isExpanded)}
          />
        </View>
        <View style={styles.actions}>
          <ExploreFeedWatchNowButton
            isActive={isInViewport && isWatched}
            onPress={() => open('for_you_button')}
          />
          {secondsLeft !== undefined && <ExploreAutoPlayCountdown secondsLeft={secondsLeft} />}
        </View>
      </View>
    </View>
  );
}

type Sizes = ReturnType<typeof useWatchNowSizes>;

function createStyles({contentColumnWidth, freeWidth, isColumnCentered}: Sizes, inset: number) {
  const side = horizontalScale(14);
  return StyleSheet.create({
    band: {position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none'},
    shade: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
    column: {
      width: contentColumnWidth,
      alignSelf: isColumnCentered ? 'center' : 'flex-start',
      paddingTop: verticalScale(40),
      paddingBottom: inset + verticalScale(20),
      paddingLeft: side,
      paddingRight: side + freeWidth,
      gap: verticalScale(14),
      pointerEvents: 'box-none',
    },
    texts: {gap: verticalScale(4), pointerEvents: 'box-none'},
    title: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-start',
      gap: horizontalScale(2),
      marginTop: verticalScale(4),
    },
    name: {flexShrink: 1},
    arrow: {width: horizontalScale(18)},
    line: {width: contentColumnWidth - 2 * side - freeWidth},
    // As high as the countdown, which comes and goes.
    actions: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: horizontalScale(12),
      minHeight: Math.max(verticalScale(36), 30 + verticalScale(16)),
      pointerEvents: 'box-none',
    },
  });
}
