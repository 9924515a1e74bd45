import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';
import Animated from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {EpisodesIcon} from '#/assets/icons/EpisodesIcon';
import {HeartFilledIcon} from '#/assets/icons/HeartFilledIcon';
import {HeartIcon} from '#/assets/icons/HeartIcon';
import {MoreIcon} from '#/assets/icons/MoreIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {deviceHeight, horizontalScale, isMultiWindowHeight, verticalScale} from '#/core/scaling/scaling';
import {usePlayerControlsReveal} from '#/features/playback/presentation/usePlayerControlsReveal';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {capitalizeFirstLetter} from '#/ui/format/capitalizeFirstLetter';
import {formatNumber} from '#/ui/format/formatNumber';
import {useStyles} from '#/ui/styles/useStyles';

import {getControlsFrame} from '../controls/getControlsFrame';
import {openEpisodesSheet} from '../sheets/openEpisodesSheet';
import {ActionButton} from './ActionButton';
import {getPlayerActionsBottom} from './getPlayerActionsBottom';
import {SaveAction} from './SaveAction';
import {useSeriesLikes} from './useSeriesLikes';

type Props = {
  visible: boolean;
  pictureWidth: number;
  series: SeriesRecord;
  openByteMoreModal: () => void;
  isSaveTooltipVisible: boolean;
  saveTooltipWithOverlay: boolean;
  /** 0 until it was measured. */
  footerHeight: number;
};

/** What a viewer can do with the series, one below the other at the right. */
export function PlayerActions({
  visible,
  pictureWidth,
  series,
  openByteMoreModal,
  isSaveTooltipVisible,
  saveTooltipWithOverlay,
  footerHeight,
}: Props) {
  const {t} = useTranslation();
  const {width} = useDimensions();
  const {actionsRight} = getControlsFrame({width, playerWidth: pictureWidth});
  const side = Math.max(actionsRight, useSafeAreaInsets().right);
  const styles = useStyles(createStyles, side, footerHeight);
  const {isSeriesLikedLocal, onLikeAction} = useSeriesLikes(series.videoId, series.name);
  const reveal = usePlayerControlsReveal(visible, {slide: 'x'});
  if (!reveal.shouldRender) return null;
  return (
    <Animated.View
      pointerEvents={reveal.pointerEvents}
      testID="player_actions"
      style={[styles.column, reveal.animatedStyle]}
      onLayout={reveal.onLayout}
    >
      <ActionButton
        testID={isSeriesLikedLocal ? 'player_action_like_active' : 'player_action_like'}
        Icon={isSeriesLikedLocal ? HeartFilledIcon : HeartIcon}
        label={formatNumber(series.likes)}
        onPress={onLikeAction}
      />
      <SaveAction
        series={series}
        isTooltipVisible={isSaveTooltipVisible}
        withOverlay={saveTooltipWithOverlay}
      />
      <ActionButton
        testID="player_action_episodes"
        Icon={EpisodesIcon}
        widthChange={2}
        heightChange={2}
        label={t('episodes')}
        onPress={() => openEpisodesSheet()}
      />
      <ActionButton
        testID="player_action_more"
        Icon={MoreIcon}
        widthChange={-6}
        heightChange={-8}
        label={capitalizeFirstLetter(t('more'))}
        labelType={EText.Caption3SemiBold}
        onPress={openByteMoreModal}
      />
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
