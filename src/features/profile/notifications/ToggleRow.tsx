import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {type TranslationKey} from '#/translations/TranslationKey';
import {Switch} from '#/ui/controls/Switch';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

type Props = {
  title: TranslationKey;
  description: TranslationKey;
  value: boolean;
  onToggle: () => void;
  testID: string;
  /** Its last change is still on its way. */
  disabled?: boolean;
};

export function ToggleRow({title, description, value, onToggle, testID, disabled = false}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <CustomText text={t(title)} type={EText.HeadlineBold} color={theme.textPrimary} />
        <CustomText text={t(description)} type={EText.SubHeadRegular} color={theme.textInactiveGray} />
      </View>
      <Switch
        value={value}
        accessibilityLabel={t(title)}
        addStyles={disabled && {opacity: 0.5}}
        testID={testID}
        onValueChange={() => !disabled && onToggle()}
      />
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: horizontalScale(16),
      paddingVertical: verticalScale(8),
    },
    texts: {flex: 1, gap: 2},
  });
