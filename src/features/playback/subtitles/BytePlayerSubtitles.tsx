import {StyleSheet, View} from 'react-native';

import {EFont} from '#/core/constants/enumerations/EFont';
import {type EpisodeListEntry, isEpisodePlaceholder} from '#/core/records/EpisodeRecord';
import {fontSize, horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {selectorSubtitlesLang} from '#/state/playback/playerSelectors';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {resolveSubtitleLanguage} from '../rules/resolveSubtitleLanguage';
import {SubtitleLine} from './SubtitleLine';
import {getSubtitleShadow} from './subtitleShadow';

type Props = {
  video: EpisodeListEntry;
  /** The cue to draw. */
  subtitle: string;
  showControls: boolean;
  /** Parts of the container's height: how far the text stands from the bottom, and how much the controls lift it. */
  bottomIndent?: number;
  bottomIntentShowControls?: number;
  /** The window's when it isn't given. */
  containerHeight?: number;
  /** Where the controls are this high, the text stands right above them. */
  footerHeight?: number;
  /** What lies beside the video, or over its edge. Kept free on both sides, so that short lines stay in the middle. */
  side?: number;
};

/** The current line of the subtitles, low over the video and clear of the controls. */
export function BytePlayerSubtitles({
  video,
  subtitle,
  showControls,
  bottomIndent = 0.08,
  bottomIntentShowControls = 0.1,
  containerHeight,
  footerHeight = 0,
  side = 0,
}: Props) {
  const styles = useStyles(createStyles);
  const {theme} = useColorTheme();
  const {height: windowHeight} = useDimensions();
  const setting = useAppSelector(selectorSubtitlesLang);
  const appLanguage = useAppSelector(selectorLanguage);
  const language = isEpisodePlaceholder(video) ? null : resolveSubtitleLanguage(video, setting, appLanguage);

  const height = containerHeight || windowHeight;
  const lifted = footerHeight || height * (bottomIndent + bottomIntentShowControls);
  const bottom = showControls ? lifted : height * bottomIndent;
  const label = language === null ? 'player_subtitles_disabled' : `player_subtitles_active_${language}`;
  return (
    <>
      <View accessible aria-label={label} testID={label} style={styles.marker} />
      {language !== null && (
        <SubtitleLine
          bottom={bottom}
          isRaised={showControls}
          side={Math.max(side + styles.gap.minWidth, styles.gap.width)}
        >
          <CustomText
            text={subtitle}
            font={EFont.AlbertSansMedium}
            color={theme.textOnColor}
            addStyles={styles.text}
          />
        </SubtitleLine>
      )}
    </>
  );
}

const createStyles = () =>
  StyleSheet.create({
    marker: {
      position: 'absolute',
      top: verticalScale(80),
      left: 0,
      width: moderateScale(8),
      height: moderateScale(8),
      pointerEvents: 'none',
    },
    gap: {width: horizontalScale(20), minWidth: horizontalScale(8)},
    text: {
      ...getSubtitleShadow(),
      fontSize: fontSize(26),
      lineHeight: Math.max(verticalScale(32), fontSize(30)),
      letterSpacing: horizontalScale(-0.8),
      textAlign: 'center',
    },
  });
