/*
 * Shows the chosen preferences as a single line of chips in a pressable row, or a prompt when
 * there are none to show. Chips that don't fit are cut off under a fade at the right end rather
 * than wrapped.
 */
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {ArrowRightIcon} from '#/assets/icons/ArrowRightIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {fontSize, horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {GradientView} from '#/ui/effects/GradientView';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {usePreferenceGroups} from './usePreferenceGroups';

type Props = {preferences: readonly string[]; onPress: () => void};

const LEFT = {x: 0, y: 0};
const RIGHT = {x: 1, y: 0};
/**
 * The same colour at both ends, first fully transparent and then opaque, so the chips fade without
 * a change of tint.
 */
const TO_GROUND = ['rgba(4, 4, 5, 0)', 'rgba(4, 4, 5, 1)'];

/** What was chosen, as far as it fits. */
export function PreferencesRow({preferences, onPress}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const {getTitle} = usePreferenceGroups();
  // An id without a known title adds nothing, so the prompt also appears when none of the ids can
  // be named. PREFERENCE_ALL_ID does have a title and shows as a chip of its own.
  const titles = preferences.flatMap(id => getTitle(id) ?? []);
  // The label reads out all titles, including those cut off on screen. The fade is the strip's
  // last child because later siblings are drawn on top, and it has to cover the chips.
  return (
    <PressableScale
      testID="customize_preferences_btn"
      accessibilityLabel={[t('myPreferences'), ...titles].join(', ')}
      style={[styles.row, {borderColor: theme.borderMain}]}
      onPress={onPress}
    >
      <View style={styles.strip}>
        {titles.length > 0 ? (
          titles.map(title => (
            <View key={title} style={[styles.chip, {backgroundColor: theme.btnQuarternary}]}>
              <CustomText
                text={title}
                type={EText.CaptionMedium}
                color={theme.textPrimary}
                numberOfLines={1}
              />
            </View>
          ))
        ) : (
          <CustomText
            text={t('preferencesPrompt')}
            type={EText.HeadlineRegular}
            color={theme.textTertiary}
            numberOfLines={1}
          />
        )}
        <GradientView colors={TO_GROUND} start={LEFT} end={RIGHT} style={styles.fade} />
      </View>
      <ArrowRightIcon width={styles.arrow.width} color={theme.iconSecondary} />
    </PressableScale>
  );
}

/**
 * Chips mustn't shrink, or a long list would squeeze them all instead of running out of the strip,
 * where overflow hidden cuts them. The chip's radius is half its height, 14 of 28, both on the
 * font scale.
 */
const createStyles = () =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: horizontalScale(4),
      minHeight: verticalScale(48),
      paddingLeft: horizontalScale(12),
      paddingRight: horizontalScale(8),
      borderWidth: 1,
      borderRadius: 8,
    },
    strip: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, overflow: 'hidden'},
    chip: {
      flexShrink: 0,
      justifyContent: 'center',
      height: fontSize(28),
      paddingHorizontal: horizontalScale(10),
      borderRadius: fontSize(14),
    },
    fade: {position: 'absolute', top: 0, right: 0, bottom: 0, width: horizontalScale(40)},
    arrow: {width: horizontalScale(18)},
  });
