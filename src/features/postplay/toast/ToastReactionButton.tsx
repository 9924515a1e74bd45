import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {type EPostPlayReaction} from '#/core/records/PostPlayAnswers';
import {moderateScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {type ReactionLook} from '../steps/reactions';

type Props = {
  look: ReactionLook;
  isSelected: boolean;
  isDimmed: boolean;
  onPress: (reaction: EPostPlayReaction) => void;
};

export function ToastReactionButton({look, isSelected, isDimmed, onPress}: Props) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  const {reaction, label} = look;
  const Icon = isSelected ? look.FilledIcon : look.Icon;
  return (
    <PressableScale
      testID={`player_postplay_toast_reaction_${reaction}`}
      accessibilityLabel={t(label)}
      accessibilityState={{selected: isSelected}}
      focusRingRadius={styles.disc.borderRadius}
      style={styles.button}
      onPress={() => onPress(reaction)}
    >
      <View style={[styles.disc, isSelected && styles.selected, isDimmed && styles.dimmed]}>
        <Icon width={styles.icon.width} color={theme.textOnColor} />
      </View>
      <CustomText
        text={t(label)}
        type={EText.Caption2SemiBold}
        color={isSelected ? theme.textOnColor : theme.textWhite80}
        numberOfLines={1}
      />
    </PressableScale>
  );
}

const createStyles = () => {
  const disc = moderateScale(52);
  return StyleSheet.create({
    button: {minWidth: moderateScale(84), alignItems: 'center', gap: verticalScale(6)},
    disc: {
      width: disc,
      height: disc,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderColor: 'rgba(255, 255, 255, 0.22)',
      borderRadius: disc / 2,
      backgroundColor: 'rgba(255, 255, 255, 0.12)',
    },
    selected: {
      borderColor: theme.accent,
      backgroundColor: theme.accent,
      boxShadow: '0 0 16px rgba(69, 0, 255, 0.55)',
    },
    dimmed: {opacity: 0.75},
    icon: {width: moderateScale(24)},
  });
};
