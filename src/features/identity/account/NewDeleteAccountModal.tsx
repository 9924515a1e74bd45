import {type Ref, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {WarningPicture} from '#/assets/pictures/WarningPicture';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useSheetHandle} from '#/navigation/modals/useSheetHandle';
import {Button} from '#/ui/controls/Button';
import {Switch} from '#/ui/controls/Switch';
import {type ModalHandle} from '#/ui/sheets/ModalHandle';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {PictureSheet} from '../sheets/PictureSheet';
import {useAccountDeletion} from './useAccountDeletion';

/** Asks twice, then deletes the account and starts the app anew. */
export function NewDeleteAccountModal({ref}: {ref: Ref<ModalHandle>}) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const {sheet, close} = useSheetHandle(ref);
  const [isConfirmed, setIsConfirmed] = useState(false);
  const {isDeleting, handleShown, handleDismiss, deleteAccount} = useAccountDeletion(close);
  return (
    <PictureSheet
      ref={sheet}
      picture={WarningPicture}
      title={t('notice')}
      text={t('deleteAccountMessage')}
      isBusy={isDeleting}
      testID="delete_account"
      onShown={handleShown}
      onDismiss={() => {
        setIsConfirmed(false);
        handleDismiss();
      }}
    >
      <View style={styles.buttons}>
        <Button
          text={t('delete')}
          sizes={BUTTON}
          btnColor={isConfirmed ? theme.error : 'transparent'}
          disabled={!isConfirmed || isDeleting}
          addStyles={[styles.button, !isConfirmed && {borderWidth: 1, borderColor: theme.btnInActive}]}
          testID="delete_account_delete_btn"
          onPress={() => void deleteAccount()}
        />
        <Button
          text={t('cancel')}
          sizes={BUTTON}
          disabled={isDeleting}
          addStyles={styles.button}
          testID="delete_account_cancel_btn"
          onPress={close}
        />
      </View>
      <View style={styles.confirmation}>
        <Switch
          value={isConfirmed}
          accessibilityLabel={t('deleteConfirmMessage')}
          testID="delete_account_confirm_switch"
          onValueChange={setIsConfirmed}
        />
        <CustomText
          text={t('deleteConfirmMessage')}
          type={EText.SubHeadMedium}
          color={theme.textPrimary}
          addStyles={styles.question}
        />
      </View>
    </PictureSheet>
  );
}

const BUTTON = {width: 155, height: 48};

const createStyles = () =>
  StyleSheet.create({
    buttons: {flexDirection: 'row', justifyContent: 'center', gap: horizontalScale(12), alignSelf: 'stretch'},
    button: {flexShrink: 1},
    confirmation: {flexDirection: 'row', alignItems: 'center', gap: horizontalScale(12)},
    question: {flexShrink: 1},
  });
