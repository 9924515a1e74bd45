import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {CheckIcon} from '#/assets/icons/CheckIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

type Props = {
  /** As viewers know it. */
  channel: string;
  isChecked: boolean;
  testID: string;
  onToggle: () => void;
};

export function MarketingConsentRow({channel, isChecked, testID, onToggle}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const consent = t('marketingMessagesConsent', {0: channel});
  const checked = {borderColor: theme.bluePurple400, backgroundColor: theme.bluePurple400};
  return (
    <PressableScale
      testID={testID}
      accessibilityLabel={consent}
      accessibilityRole="checkbox"
      accessibilityState={{checked: isChecked}}
      hitSlop={12}
      style={styles.row}
      onPress={onToggle}
    >
      <View style={[styles.box, {borderColor: theme.textInactiveGray}, isChecked && checked]}>
        {isChecked && <CheckIcon width={12} height={12} color={theme.iconPrimary} />}
      </View>
      <CustomText
        text={consent}
        type={EText.SubHeadRegular}
        color={theme.textPrimary}
        addStyles={styles.text}
      />
    </PressableScale>
  );
}

const createStyles = () =>
  StyleSheet.create({
    row: {flexDirection: 'row', alignItems: 'flex-start', gap: horizontalScale(10)},
    box: {
      width: verticalScale(16),
      height: verticalScale(16),
      marginTop: 2,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1.5,
      borderRadius: 4,
      backgroundColor: '#04040566',
    },
    text: {flex: 1},
  });
