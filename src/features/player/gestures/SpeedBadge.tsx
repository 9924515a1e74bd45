import {useEffect, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {PlaybackSpeedTriangleIcon} from '#/assets/icons/PlaybackSpeedTriangleIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {deviceHeight, horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {clock} from '#/platform/clock/clock';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

const STEP_MS = 300;
const TRIANGLES = [0, 1, 2];

export type SpeedBadgePlace = {
  speedIndicatorPosition?: 'top' | 'bottom';
  /** From the top; only for a badge that stands there. */
  speedIndicatorTopOffset?: number;
};

/** Tells that the episode runs at double speed for as long as the finger rests. */
export function SpeedBadge({speedIndicatorPosition = 'bottom', speedIndicatorTopOffset}: SpeedBadgePlace) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles, speedIndicatorTopOffset);
  const [lit, setLit] = useState(0);
  useEffect(() => clock.every(STEP_MS, () => setLit(index => (index + 1) % TRIANGLES.length)), []);
  return (
    <View style={[styles.row, styles[speedIndicatorPosition]]} testID="player_speed_badge">
      <View style={styles.badge}>
        <CustomText text={`2.0x ${t('faster')}`} type={EText.TextMedium} color={theme.textOnColor} />
        <View style={styles.triangles}>
          {TRIANGLES.map(index => (
            <PlaybackSpeedTriangleIcon
              key={index}
              width={styles.triangle.width}
              color={theme.iconOnColor}
              opacity={index === lit ? 1 : 0.4}
            />
          ))}
        </View>
      </View>
    </View>
  );
}

const createStyles = (topOffset = verticalScale(60)) =>
  StyleSheet.create({
    row: {position: 'absolute', left: 0, right: 0, zIndex: 9, alignItems: 'center', pointerEvents: 'none'},
    top: {top: topOffset},
    bottom: {bottom: 0.15 * deviceHeight},
    badge: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: horizontalScale(6),
      paddingVertical: verticalScale(6),
      paddingHorizontal: horizontalScale(14),
      borderRadius: moderateScale(16),
      backgroundColor: 'rgba(73, 75, 87, 0.6)',
    },
    triangles: {flexDirection: 'row'},
    triangle: {width: horizontalScale(12)},
  });
