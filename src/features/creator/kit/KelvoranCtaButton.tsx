import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';

import {KelvoranBellFilledIcon} from '#/assets/icons/KelvoranBellFilledIcon';
import {KelvoranBellOutlineIcon} from '#/assets/icons/KelvoranBellOutlineIcon';
import {PlayIcon} from '#/assets/icons/PlayIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {hitSlop} from '#/ui/controls/hitSlop';
import {PressableScale} from '#/ui/controls/PressableScale';
import {radii} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

const KINDS = {
  play: {label: 'play', Icon: PlayIcon},
  watch: {label: 'watch', Icon: PlayIcon},
  remind: {label: 'remindMeSentenceCase', Icon: KelvoranBellOutlineIcon},
  reminded: {label: 'reminderSetTitle', Icon: KelvoranBellFilledIcon},
} as const;

const SIZES = {
  large: {height: 48, iconWidth: 24, type: EText.Title4Bold, touches: undefined},
  small: {height: 32, iconWidth: 16, type: EText.SubHeadBold, touches: hitSlop(8, 8, 4, 4)},
} as const;
type Size = keyof typeof SIZES;

type Props = {
  kind: keyof typeof KINDS;
  size: Size;
  /** In design units. */
  width: number;
  focusEnabled?: boolean;
  testID?: string;
  onPress: () => void;
};

/** Watches a series of the channel, or asks for a reminder of one that is still to come. */
export function KelvoranCtaButton({kind, size, width, focusEnabled, testID, onPress}: Props) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles, size, width);
  const {label, Icon} = KINDS[kind];
  const {iconWidth, type, touches} = SIZES[size];
  const isSet = kind === 'reminded';
  const color = isSet ? theme.textPrimary : theme.textInverse;
  return (
    <PressableScale
      testID={testID}
      accessibilityLabel={t(label)}
      focusEnabled={focusEnabled}
      focusRingRadius={styles.button.borderRadius}
      hitSlop={touches}
      style={[styles.button, isSet ? styles.set : styles.filled]}
      onPress={onPress}
    >
      <Icon width={iconWidth} color={color} />
      <CustomText
        text={t(label)}
        type={type}
        color={color}
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.7}
        addStyles={styles.label}
      />
    </PressableScale>
  );
}

const createStyles = (size: Size, width: number) =>
  StyleSheet.create({
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 6,
      width: horizontalScale(width),
      height: moderateScale(SIZES[size].height),
      paddingHorizontal: 8,
      borderRadius: moderateScale(radii.medium),
    },
    filled: {backgroundColor: theme.bgInverse},
    set: {borderWidth: 1, borderColor: theme.textInActiveGray240},
    label: {flexShrink: 1},
  });
