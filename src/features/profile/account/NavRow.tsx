import {useTranslation} from 'react-i18next';
import {type FocusEvent, StyleSheet} from 'react-native';

import {RightArrowIcon} from '#/assets/icons/RightArrowIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {type TranslationKey} from '#/translations/TranslationKey';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

type Props = {
  title: TranslationKey;
  onPress: () => void;
  testID?: string;
  onFocus?: (event: FocusEvent) => void;
};

/** A row that leads on. */
export function NavRow({title, onPress, testID, onFocus}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <PressableScale
      testID={testID ?? `my_account_${title}_btn`}
      accessibilityLabel={t(title)}
      style={styles.row}
      onPress={onPress}
      onFocus={onFocus}
    >
      <CustomText
        text={t(title)}
        type={EText.HeadlineRegular}
        color={theme.textPrimary}
        addStyles={fixed.title}
      />
      <RightArrowIcon width={styles.arrow.width} color={theme.iconSecondary} />
    </PressableScale>
  );
}

const fixed = StyleSheet.create({title: {flex: 1}});

const createStyles = () =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: horizontalScale(8),
      paddingVertical: verticalScale(9.5),
    },
    arrow: {width: horizontalScale(18)},
  });
