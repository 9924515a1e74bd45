/*
 * Draws one downloaded episode as a pressable cell: a poster with its size on disk, and a label
 * below. It holds no state of its own; the parent says whether editing is on, whether the cell is
 * selected and how wide it is, and learns of presses through two callbacks that get the episode's
 * id. The width also sets the height of the cover and the size of the playing indicator.
 */
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {CheckWhiteEmpty} from '#/assets/icons/CheckWhiteEmpty';
import {CheckWhiteFull} from '#/assets/icons/CheckWhiteFull';
import {EText} from '#/core/constants/enumerations/EText';
import {type DownloadEpisode} from '#/core/records/DownloadEpisode';
import {moderateScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {ActiveEpisodeModalIndicator} from '#/features/playback/presentation/ActiveEpisodeModalIndicator';
import {PressableScale} from '#/ui/controls/PressableScale';
import {GradientView} from '#/ui/effects/GradientView';
import {PosterImage} from '#/ui/media/PosterImage';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {formatBytes} from '../frame/formatBytes';

type Props = {
  episode: DownloadEpisode;
  isEdit: boolean;
  isSelected: boolean;
  episodeSize: number;
  onToggleSelect: (id: string) => void;
  onPlay: (id: string) => void;
  /** The one at which the viewer was last. */
  isCurrentlyPlaying: boolean;
};

/**
 * Both stops are the same near-black and differ in opacity alone, 0 and 0.85, so the shade fades
 * without changing its hue behind the light text.
 */
const SHADE = ['rgba(4, 4, 5, 0)', 'rgba(4, 4, 5, 0.85)'];

/**
 * While editing, a press toggles the selection; otherwise it plays. The selected state is left
 * undefined outside editing, so that a screen reader doesn't call a plain cell unselected.
 */
export function CompletedEpisodeItem({
  episode,
  isEdit,
  isSelected,
  episodeSize,
  onToggleSelect,
  onPlay,
  isCurrentlyPlaying,
}: Props) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles, episodeSize);
  const {id, position, bytePosterUrl, downloadedBytes} = episode;
  const Check = isSelected ? CheckWhiteFull : CheckWhiteEmpty;
  // Position 0 is labelled as the trailer, and numbering begins with 1. The test id takes the raw
  // position in both cases.
  const label = position > 0 ? t('episodeNumber', {0: position}) : t('trailer');
  return (
    <PressableScale
      testID={`completed_episode_${position}`}
      accessibilityLabel={label}
      accessibilityState={{selected: isEdit ? isSelected : undefined}}
      focusRingRadius={4}
      style={styles.cell}
      onPress={() => (isEdit ? onToggleSelect(id) : onPlay(id))}
    >
      <View style={styles.cover}>
        <PosterImage uri={bytePosterUrl ?? ''} style={StyleSheet.absoluteFill} />
        <GradientView colors={SHADE} style={styles.shade} />
        {isCurrentlyPlaying && (
          <View style={styles.indicator}>
            <ActiveEpisodeModalIndicator size={0.7 * episodeSize} />
          </View>
        )}
        <CustomText
          text={formatBytes(downloadedBytes)}
          type={EText.Caption5Medium}
          color={theme.textOnColor}
          addStyles={styles.size}
        />
        {isEdit && (
          <View style={styles.check}>
            <Check width={styles.checkIcon.width} color={theme.iconPrimary} />
          </View>
        )}
      </View>
      <CustomText
        text={label}
        type={EText.Caption4Medium}
        color={isCurrentlyPlaying ? theme.textPrimary : theme.textInactiveGray}
        numberOfLines={1}
      />
    </PressableScale>
  );
}

/**
 * The argument is the episodeSize given to useStyles. A width of 100 makes a cover 141.25 high,
 * with an indicator of 70 in its middle.
 */
const createStyles = (width: number) =>
  StyleSheet.create({
    cell: {width, gap: verticalScale(4)},
    cover: {
      width,
      height: width * 1.4125,
      overflow: 'hidden',
      borderWidth: 1,
      borderColor: theme.borderMainTertiary,
      borderRadius: moderateScale(4),
    },
    shade: {position: 'absolute', left: 0, right: 0, bottom: 0, height: verticalScale(26)},
    indicator: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
    size: {position: 'absolute', right: 4, bottom: 3},
    check: {position: 'absolute', top: 4, left: 4},
    checkIcon: {width: moderateScale(16)},
  });
