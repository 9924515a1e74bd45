import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';
import {type EdgeInsets, useSafeAreaInsets} from 'react-native-safe-area-context';

import {HeartFilledIcon} from '#/assets/icons/HeartFilledIcon';
import {HeartIcon} from '#/assets/icons/HeartIcon';
import {MoreIcon} from '#/assets/icons/MoreIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {type PlaybackProgress} from '#/features/playback/controls/PlaybackProgress';
import {type PlayerControls} from '#/features/playback/controls/PlayerControls';
import {usePlaybackProgress} from '#/features/playback/controls/usePlaybackProgress';
import {usePlayerControlsReveal} from '#/features/playback/presentation/usePlayerControlsReveal';
import {ActionButton} from '#/features/player/actions/ActionButton';
import {SaveAction} from '#/features/player/actions/SaveAction';
import {useSeriesLikes} from '#/features/player/actions/useSeriesLikes';
import {PlayerHeader} from '#/features/player/controls/PlayerHeader';
import {PlayerPlayPauseButton} from '#/features/player/controls/PlayerPlayPauseButton';
import {SeekBar} from '#/features/player/controls/SeekBar';
import {GradientView} from '#/ui/effects/GradientView';
import {capitalizeEveryFirstLetter} from '#/ui/format/capitalizeEveryFirstLetter';
import {formatNumber} from '#/ui/format/formatNumber';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {formatSeconds} from './formatSeconds';

type Props = {
  series: SeriesRecord;
  controls: PlayerControls;
  isShown: boolean;
  onActivity: () => void;
  onMore: () => void;
};

const SHADE = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.6)', '#000000'];
const SHADE_STOPS = [0, 0.606, 1];

/** The way back above; below what a viewer can do with the movie, and where they are in it. */
export function HorizontalPlayerControls({series, controls, isShown, onActivity, onMore}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles, useSafeAreaInsets());
  const {isSeriesLikedLocal, onLikeAction} = useSeriesLikes(series.videoId, series.name);
  const reveal = usePlayerControlsReveal(isShown);
  const {paused, progress, seek, togglePaused} = controls;
  return (
    <>
      {reveal.shouldRender && (
        <Animated.View
          style={[styles.bottom, {pointerEvents: reveal.pointerEvents}, reveal.animatedStyle]}
          onLayout={reveal.onLayout}
        >
          <GradientView colors={SHADE} locations={SHADE_STOPS} style={styles.shade} />
          <View style={styles.rail}>
            <ActionButton
              testID={isSeriesLikedLocal ? 'player_action_like_active' : 'player_action_like'}
              Icon={isSeriesLikedLocal ? HeartFilledIcon : HeartIcon}
              label={formatNumber(series.likes)}
              onPress={onLikeAction}
            />
            <SaveAction series={series} isTooltipVisible={false} withOverlay={false} />
            <ActionButton
              testID="player_action_more"
              Icon={MoreIcon}
              widthChange={-6}
              heightChange={-8}
              label={capitalizeEveryFirstLetter(t('more'))}
              onPress={onMore}
            />
          </View>
          <View style={styles.heading}>
            <CustomText
              text={series.name}
              type={EText.HeadlineBold}
              color={theme.textOnColor}
              numberOfLines={1}
              addStyles={styles.title}
            />
            <PlayedTime progress={progress} />
          </View>
          <View style={styles.row}>
            <PlayerPlayPauseButton
              paused={paused}
              onPress={() => {
                togglePaused('Player_Footer');
                onActivity();
              }}
            />
            <View style={styles.bar}>
              <SeekBar progress={progress} onSeek={seek} onActivity={onActivity} />
            </View>
          </View>
        </Animated.View>
      )}
      <PlayerHeader visible={isShown} onBack={controls.requestPlayerExit} />
    </>
  );
}

function PlayedTime({progress}: {progress: PlaybackProgress}) {
  const {theme} = useColorTheme();
  const {position, duration} = usePlaybackProgress(progress);
  return (
    <CustomText
      text={`${formatSeconds(position, duration)} / ${formatSeconds(duration)}`}
      type={EText.CaptionMedium}
      color={theme.textPlayerSecondary}
    />
  );
}

const createStyles = ({bottom, left, right}: EdgeInsets) =>
  StyleSheet.create({
    bottom: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      paddingLeft: left + horizontalScale(16),
      paddingRight: right + horizontalScale(16),
      paddingBottom: bottom + verticalScale(12),
      pointerEvents: 'box-none',
    },
    shade: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
    rail: {alignSelf: 'flex-end', alignItems: 'center', gap: verticalScale(6)},
    heading: {flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: verticalScale(8)},
    title: {flex: 1},
    row: {flexDirection: 'row', alignItems: 'center', gap: horizontalScale(12)},
    bar: {flex: 1},
  });
