import {useTranslation} from 'react-i18next';
import {type FocusEvent, StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {Button} from '#/ui/controls/Button';
import {useStyles} from '#/ui/styles/useStyles';

import {logListItem} from './logListItem';

type Props = {onPress: () => void; onFocus?: (event: FocusEvent) => void};

export function DeleteAccountButton({onPress, onFocus}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  function ask() {
    logListItem('deleteAccount');
    onPress();
  }
  return (
    <View style={styles.place}>
      <Button
        text={t('deleteAccount')}
        type={EText.Title4Bold}
        textColor={theme.textPrimary}
        btnColor="transparent"
        addStyles={{borderWidth: 1, borderColor: theme.borderMain}}
        testID="delete_account_row_btn"
        onPress={ask}
        onFocus={onFocus}
      />
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({place: {marginTop: verticalScale(24), marginHorizontal: horizontalScale(16)}});
