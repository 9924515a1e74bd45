import {type ComponentType} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {type IconProps} from '#/assets/icons/createIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {type TranslationKey} from '#/translations/TranslationKey';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

type Props = {
  textKey: TranslationKey;
  icon: ComponentType<IconProps>;
  onPress: () => void;
  /** Something new waits there. */
  withBadge?: boolean;
};

export function ProfileQuickActionButton({textKey, icon: Icon, onPress, withBadge = false}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const name = `profile_quick_action_${textKey}`;
  return (
    <View style={styles.tile}>
      <PressableScale
        testID={name}
        accessibilityLabel={name}
        focusRingRadius={12}
        style={styles.button}
        onPress={onPress}
      >
        <View style={[styles.outer, {borderColor: theme.borderWhite10}]}>
          <View style={styles.inner}>
            <Icon width={styles.icon.width} color={theme.iconPrimary} />
          </View>
          {withBadge && <View style={[styles.badge, {backgroundColor: theme.error}]} />}
        </View>
        <CustomText
          text={t(textKey)}
          type={EText.Caption2Medium}
          color={theme.textPrimary}
          numberOfLines={1}
          adjustsFontSizeToFit
          addStyles={styles.label}
        />
      </PressableScale>
    </View>
  );
}

const circle = (size: number) =>
  ({
    alignItems: 'center',
    justifyContent: 'center',
    width: verticalScale(size),
    height: verticalScale(size),
    borderRadius: verticalScale(size / 2),
  }) as const;

const createStyles = () =>
  StyleSheet.create({
    tile: {flex: 1, alignItems: 'center'},
    button: {alignItems: 'center', gap: verticalScale(6), minWidth: verticalScale(72)},
    outer: {...circle(58), borderWidth: 1, backgroundColor: 'rgba(255, 255, 255, 0.04)'},
    inner: {...circle(42), backgroundColor: 'rgba(255, 255, 255, 0.08)'},
    icon: {width: verticalScale(22)},
    badge: {position: 'absolute', top: 2, right: 2, width: 8, height: 8, borderRadius: 4},
    label: {textAlign: 'center'},
  });
