import {StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {EText} from '#/core/constants/enumerations/EText';
import {fontSize, horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {SubtitleLine} from '#/features/playback/subtitles/SubtitleLine';
import {getSubtitleShadow} from '#/features/playback/subtitles/subtitleShadow';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

type Props = {
  text: string;
  isLandscape: boolean;
  /** Above the controls. */
  raised: boolean;
};

/** The current line, low over the picture. */
export function HorizontalPlayerSubtitles({text, isLandscape, raised}: Props) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles, isLandscape, raised, useSafeAreaInsets().bottom);
  if (!text) return null;
  return (
    <SubtitleLine bottom={styles.line.bottom} isRaised={raised} side={styles.line.paddingHorizontal}>
      <CustomText
        text={text}
        type={EText.Title3Medium}
        color={theme.textOnColor}
        addStyles={styles.text}
        testID="movie_subtitle"
      />
    </SubtitleLine>
  );
}

function createStyles(isLandscape: boolean, raised: boolean, safeBottom: number) {
  const size = isLandscape ? 22 : 20;
  const bottomInLandscape = raised ? safeBottom + verticalScale(88) : verticalScale(32);
  return StyleSheet.create({
    line: {
      bottom: isLandscape ? bottomInLandscape : verticalScale(12),
      paddingHorizontal: horizontalScale(isLandscape ? 48 : 24),
    },
    text: {
      ...getSubtitleShadow(),
      fontSize: fontSize(size),
      lineHeight: fontSize(size * 1.25),
      textAlign: 'center',
    },
  });
}
