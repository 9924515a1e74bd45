import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {PlayIcon} from '#/assets/icons/PlayIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {selectorIsPlayerPaused} from '#/state/playback/playerSelectors';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {type CellLayerProps} from '../cell/CellLayer';
import {textShadow} from './textShadow';

/** The browser plays no sound before the page was touched: this asks for the touch. */
export function TapToPlayLayer({controls}: Pick<CellLayerProps, 'controls'>) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const isCovered = useAppSelector(selectorIsPlayerPaused);
  if (!controls.isTapNeeded || isCovered) return null;
  return (
    <View style={styles.layer}>
      <PressableScale
        testID="player_tap_to_play_btn"
        accessibilityLabel={t('tapToPlay')}
        focusRingRadius={99}
        style={[styles.button, {backgroundColor: theme.bgOverlayPrimary}]}
        onPress={() => controls.setPaused(false)}
      >
        <PlayIcon width={styles.icon.width} color={theme.iconOnColor} />
      </PressableScale>
      <CustomText
        text={t('tapToPlay')}
        type={EText.Title4SemiBold}
        color={theme.textOnColor}
        addStyles={textShadow}
      />
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    layer: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      gap: verticalScale(12),
      pointerEvents: 'box-none',
    },
    button: {padding: horizontalScale(18), borderRadius: 99},
    icon: {width: horizontalScale(40)},
  });
