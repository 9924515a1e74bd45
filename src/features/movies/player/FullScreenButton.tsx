import {useEffect, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {FullscreenIcon} from '#/assets/icons/FullscreenIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {isLandscapeLockAvailable, restoreOrientation} from '#/features/playback/presentation/landscapeLock';
import {orientation} from '#/platform/orientation/orientation';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

/** Turns the phone's picture for the viewer. There is none where the app can't turn. */
export function FullScreenButton({style}: {style?: StyleProp<ViewStyle>}) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const {width, height} = useDimensions();
  const [canTurn, setCanTurn] = useState(() => isLandscapeLockAvailable(width, height));
  useEffect(() => restoreOrientation, []);
  if (!canTurn) return null;

  const turn = () => void orientation.lock('landscape').then(isTurned => setCanTurn(isTurned || canTurn));
  return (
    <PressableScale
      testID="movie_fullscreen_btn"
      accessibilityLabel={t('fullScreen')}
      style={[styles.button, style]}
      onPress={turn}
    >
      <FullscreenIcon width={20} color={theme.iconPrimary} />
      <CustomText text={t('fullScreen')} type={EText.CaptionSemiBold} color={theme.textPrimary} />
    </PressableScale>
  );
}

const createStyles = () =>
  StyleSheet.create({
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      height: verticalScale(42),
      paddingHorizontal: horizontalScale(20),
      borderRadius: 99,
      backgroundColor: 'rgba(255, 255, 255, 0.14)',
    },
  });
