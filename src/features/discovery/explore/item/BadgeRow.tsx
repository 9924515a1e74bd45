import {StyleSheet, View} from 'react-native';

import {RightArrowIcon} from '#/assets/icons/RightArrowIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {fontSize, horizontalScale, verticalScale, withFontScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {type BadgeItem, fitBadgesToWidth} from './fitBadgesToWidth';

type Props = {badges: readonly BadgeItem[]; width: number; onTagPress: (key: string) => void};

/** As many badges as stand in one line. */
export function BadgeRow({badges, width, onTagPress}: Props) {
  const {metrics, ...styles} = useStyles(createStyles);
  return (
    <View style={styles.row}>
      {fitBadgesToWidth(badges, width, metrics).map(({key, label, compact, hasArrow}) => {
        const text = (color: string) => (
          <CustomText text={label} type={EText.Caption4Regular} color={color} numberOfLines={1} />
        );
        if (compact) {
          const isDubbed = key === 'dubbed';
          return (
            <View key={key} style={[styles.badge, styles.compact, isDubbed ? styles.dubbed : styles.fresh]}>
              {text(isDubbed ? theme.textInverse : theme.textWhite80)}
            </View>
          );
        }
        const pill = [styles.badge, styles.pill];
        if (!hasArrow) {
          return (
            <View key={key} style={pill}>
              {text(theme.textWhite80)}
            </View>
          );
        }
        return (
          <PressableScale
            key={key}
            testID={`explore_tag_${key}`}
            accessibilityLabel={label}
            focusRingRadius={4}
            hitSlop={{top: 8, bottom: 8, left: 2, right: 2}}
            style={pill}
            onPress={() => onTagPress(key)}
          >
            {text(theme.textWhite80)}
            <RightArrowIcon width={8} color={theme.textWhite80} />
          </PressableScale>
        );
      })}
    </View>
  );
}

function createStyles() {
  const gap = horizontalScale(8);
  const height = Math.max(verticalScale(20), fontSize(17));
  return {
    /** A character is a little wider than it is drawn on average. */
    metrics: {
      charWidth: withFontScale(horizontalScale(5.6)),
      gap,
      compactPadding: horizontalScale(8),
      pillPadding: horizontalScale(18),
      arrowWidth: horizontalScale(12),
    },
    ...StyleSheet.create({
      row: {flexDirection: 'row', gap, height, overflow: 'hidden'},
      badge: {
        flexShrink: 0,
        flexDirection: 'row',
        alignItems: 'center',
        gap: horizontalScale(4),
        height,
        borderRadius: 4,
      },
      compact: {paddingHorizontal: horizontalScale(4)},
      dubbed: {backgroundColor: theme.iconOnColor},
      fresh: {backgroundColor: 'rgba(13, 179, 54, 0.55)'},
      pill: {
        paddingHorizontal: horizontalScale(8),
        borderWidth: 1,
        borderColor: theme.borderMainTertiary,
        backgroundColor: theme.bgPlayerTertiary,
      },
    }),
  };
}
