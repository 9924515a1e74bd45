import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';

import {DownloadEpisodesIcon} from '#/assets/icons/DownloadEpisodesIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {horizontalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {selectorIsBtnAnimationShown} from '#/state/downloads/downloadSelectors';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useLoopsRun} from '#/ui/motion/useLoopsRun';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {iconShadow} from '../controls/iconShadow';
import {textShadow} from '../controls/textShadow';
import {useDownloadButtonPress} from './useDownloadButtonPress';

type Props = {
  series: SeriesRecord;
  topOffset: number;
  /** The pages beside the one in view wait for their turn. */
  isInView?: boolean;
  /** Runs before the choice of episodes opens. */
  onPress?: () => void;
  /** Runs in place of it. */
  onPressOverride?: () => void;
};

/** Calls attention to itself until it is pressed for the first time. */
export function DownloadButton({series, topOffset, isInView = true, onPress, onPressOverride}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const isKnown = useAppSelector(selectorIsBtnAnimationShown);
  const isCalling = useLoopsRun() && !isKnown && isInView;
  const {isDownloadEnabled, handleDownloadPress} = useDownloadButtonPress(series, onPress);
  if (!isDownloadEnabled) return null;
  const draw = (iconColor: string, textColor: string) => (
    <>
      <Animated.View style={[iconShadow, isCalling && {...loop, animationName: nod}]}>
        <DownloadEpisodesIcon width={styles.icon.width} color={iconColor} />
      </Animated.View>
      <CustomText
        text={t('download')}
        type={EText.CaptionSemiBold}
        color={textColor}
        addStyles={textShadow}
      />
    </>
  );
  return (
    <PressableScale
      testID="player_download_btn"
      accessibilityLabel="player_download_btn"
      hitSlop={10}
      style={{marginTop: topOffset}}
      onPress={onPressOverride ?? handleDownloadPress}
    >
      <View style={styles.row}>{draw(theme.iconPrimary, theme.textPrimary)}</View>
      {isCalling && (
        <Animated.View style={[styles.row, styles.accent, {...loop, animationName: flash}]}>
          {draw(theme.textAccentTertiary, theme.textAccentTertiary)}
        </Animated.View>
      )}
    </PressableScale>
  );
}

const LOOP_MS = 1_800;
const at = (milliseconds: number) => `${(100 * milliseconds) / LOOP_MS}%` as const;

const loop = {
  animationDuration: LOOP_MS,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const;

const pose = (scale: number, degrees: number) => ({transform: [{scale}, {rotate: `${degrees}deg`}]});

const nod = {
  from: pose(1, 0),
  [at(500)]: pose(1.14, -16),
  [at(750)]: pose(1.07, 16),
  [at(1_000)]: pose(1, 0),
  to: pose(1, 0),
};

const flash = {
  from: {opacity: 1},
  [at(1_000)]: {opacity: 1},
  [at(1_001)]: {opacity: 0},
  to: {opacity: 0},
};

const createStyles = () =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: horizontalScale(4),
      paddingHorizontal: horizontalScale(20),
    },
    accent: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
    icon: {width: horizontalScale(17)},
  });
