import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';

import {CheckCircleIcon} from '#/assets/icons/CheckCircleIcon';
import {CrossIcon} from '#/assets/icons/CrossIcon';
import {WarningCircleIcon} from '#/assets/icons/WarningCircleIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {type DownloadStatus} from '#/core/records/DownloadEpisode';
import {moderateScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {ActiveEpisodeModalIndicator} from '#/features/playback/presentation/ActiveEpisodeModalIndicator';
import {downloadStatuses} from '#/state/downloads/downloadStatuses';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useLoopsRun} from '#/ui/motion/useLoopsRun';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

type Props = {
  id: string;
  position: number;
  /** It plays below. */
  isActiveEpisode: boolean;
  isBeforeActiveEpisode: boolean;
  isSelected: boolean;
  downloadStatus?: DownloadStatus;
  episodeSize: number;
  onPress: (id: string) => void;
};

export function DownloadEpisodeItem({
  id,
  position,
  isActiveEpisode,
  isBeforeActiveEpisode,
  isSelected,
  downloadStatus,
  episodeSize,
  onPress,
}: Props) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  const testID = `download_episode_${position}`;
  return (
    <PressableScale
      testID={testID}
      accessibilityLabel={testID}
      accessibilityState={{selected: isSelected}}
      disabled={downloadStatus && downloadStatuses[downloadStatus].choice === 'held'}
      focusRingRadius={8}
      style={[
        styles.cell,
        {width: episodeSize},
        isActiveEpisode && styles.active,
        isSelected && styles.selected,
      ]}
      onPress={() => onPress(id)}
    >
      {isActiveEpisode ? (
        <ActiveEpisodeModalIndicator size={Math.min(episodeSize, styles.cell.height)} />
      ) : (
        <CustomText
          text={position > 0 ? position : t('trailer')}
          type={EText.Title4SemiBoldSecondary}
          color={isBeforeActiveEpisode ? theme.btnInActive : theme.textOnColor}
          numberOfLines={1}
          adjustsFontSizeToFit
          minimumFontScale={0.6}
          addStyles={styles.number}
        />
      )}
      {downloadStatus && <StatusBadge status={downloadStatus} testID={`${testID}_${downloadStatus}`} />}
    </PressableScale>
  );
}

function StatusBadge({status, testID}: {status: DownloadStatus; testID: string}) {
  const styles = useStyles(createStyles);
  const isPulsing = useLoopsRun() && status === 'downloading';
  if (status === 'paused') return null;
  if (status === 'completed')
    return (
      <View testID={testID} style={styles.check}>
        <CheckCircleIcon width={styles.checkIcon.width} color={theme.textSuccess} />
      </View>
    );
  const isFailed = status === 'failed';
  const Icon = isFailed ? WarningCircleIcon : CrossIcon;
  return (
    <View testID={testID} style={[styles.tab, isFailed ? styles.failedTab : styles.runningTab]}>
      <Animated.View style={isPulsing && pulse}>
        <Icon
          width={styles.tabIcon.width}
          color={isFailed ? theme.errorIconBase : theme.textAccentLightBluePurple}
        />
      </Animated.View>
    </View>
  );
}

const pulse = {
  animationName: {from: {opacity: 1}, to: {opacity: 0.4}},
  animationDuration: 600,
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
} as const;

const createStyles = () =>
  StyleSheet.create({
    cell: {
      height: verticalScale(60),
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      borderRadius: moderateScale(8),
      backgroundColor: theme.bgTertiary,
    },
    active: {
      borderWidth: 2,
      borderColor: theme.borderMainTertiary,
      borderRadius: moderateScale(10),
      backgroundColor: theme.textAccentBluePurple,
    },
    selected: {
      borderWidth: moderateScale(1),
      borderColor: theme.textAccentLightBluePurple,
      backgroundColor: theme.bgAccentSecondary,
    },
    number: {marginHorizontal: 4},
    check: {position: 'absolute', top: 3, right: 3},
    checkIcon: {width: moderateScale(16)},
    tab: {
      position: 'absolute',
      top: 0,
      right: 0,
      padding: 2,
      borderTopRightRadius: 8,
      borderBottomLeftRadius: 8,
    },
    tabIcon: {width: moderateScale(14)},
    failedTab: {backgroundColor: theme.bgError, borderBottomLeftRadius: 6},
    runningTab: {backgroundColor: theme.bluePurple700},
  });
