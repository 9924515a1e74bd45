import {useTranslation} from 'react-i18next';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {FullscreenIcon} from '#/assets/icons/FullscreenIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {FULL_SCREEN_BUTTON_HEIGHT} from './getPortraitStackTop';

type Props = {style?: StyleProp<ViewStyle>; onPress: () => void};

export function FullScreenButton({style, onPress}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <PressableScale
      testID="movie_fullscreen_btn"
      accessibilityLabel={t('fullScreen')}
      style={[styles.button, style]}
      onPress={onPress}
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
      height: verticalScale(FULL_SCREEN_BUTTON_HEIGHT),
      paddingHorizontal: horizontalScale(20),
      borderRadius: 99,
      backgroundColor: 'rgba(255, 255, 255, 0.14)',
    },
  });
