import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';
import Animated from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {EpisodesIcon} from '#/assets/icons/EpisodesIcon';
import {isEpisodePlaceholder} from '#/core/records/EpisodeRecord';
import {deviceHeight, horizontalScale, isMultiWindowHeight, verticalScale} from '#/core/scaling/scaling';
import {useAppDispatch} from '#/core/store/hooks';
import {usePlayerControlsReveal} from '#/features/playback/presentation/usePlayerControlsReveal';
import {setIsByteMoreModalOpen} from '#/state/playback/playerSlice';
import {useStyles} from '#/ui/styles/useStyles';

import {type CellLayerProps} from '../cell/CellLayer';
import {useControlsFrame} from '../controls/useControlsFrame';
import {openEpisodesSheet} from '../sheets/openEpisodesSheet';
import {ActionButton} from './ActionButton';
import {getPlayerActionsBottom} from './getPlayerActionsBottom';
import {LikeAction} from './LikeAction';
import {MoreAction} from './MoreAction';
import {SaveActionWithTooltip} from './SaveActionWithTooltip';
import {useSaveTooltip} from './useSaveTooltip';

/** What a viewer can do with the series, one below the other at the right. */
export function PlayerActions({cell, controls, footerHeight}: CellLayerProps) {
  const {video, series, isLast} = cell;
  const {showControls, isInViewport} = controls;
  const {t} = useTranslation();
  const dispatch = useAppDispatch();
  const side = Math.max(useControlsFrame(video).actionsRight, useSafeAreaInsets().right);
  const styles = useStyles(createStyles, side, footerHeight);
  const reveal = usePlayerControlsReveal(showControls, {slide: 'x'});
  useSaveTooltip({
    seriesId: series.videoId,
    isInViewport,
    controlsVisible: showControls,
    isLastEpisode: isLast,
  });
  if (isEpisodePlaceholder(video) || !reveal.shouldRender) return null;
  return (
    <Animated.View
      pointerEvents={reveal.pointerEvents}
      testID="player_actions"
      style={[styles.column, reveal.animatedStyle]}
      onLayout={reveal.onLayout}
    >
      <LikeAction series={series} />
      <SaveActionWithTooltip series={series} isInViewport={isInViewport} />
      <ActionButton
        testID="player_action_episodes"
        Icon={EpisodesIcon}
        widthChange={2}
        heightChange={2}
        label={t('episodes')}
        onPress={() => openEpisodesSheet()}
      />
      <MoreAction onPress={() => dispatch(setIsByteMoreModalOpen(true))} />
    </Animated.View>
  );
}

const createStyles = (side: number, footerHeight: number) =>
  StyleSheet.create({
    column: {
      position: 'absolute',
      right: side + horizontalScale(12),
      bottom: Math.max(getPlayerActionsBottom(), footerHeight && footerHeight + verticalScale(8)),
      alignItems: 'center',
      gap: isMultiWindowHeight(deviceHeight) ? 0 : verticalScale(6),
    },
  });
