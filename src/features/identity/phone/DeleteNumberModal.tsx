import {type RefObject} from 'react';
import {useTranslation} from 'react-i18next';

import {WarningPicture} from '#/assets/pictures/WarningPicture';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {Button} from '#/ui/controls/Button';
import {type ModalHandle} from '#/ui/sheets/ModalHandle';

import {PictureSheet} from '../sheets/PictureSheet';

type Props = {
  ref: RefObject<ModalHandle | null>;
  onConfirmDelete: () => void;
  onCancelDelete: () => void;
};

export function DeleteNumberModal({ref, onConfirmDelete, onCancelDelete}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const closeAnd = (then: () => void) => () => {
    ref.current?.dismiss();
    then();
  };
  return (
    <PictureSheet
      ref={ref}
      picture={WarningPicture}
      title={t('deleteNumberTitle')}
      text={t('deleteNumberMessage')}
      testID="delete_number"
      onCrossPress={onCancelDelete}
    >
      <Button
        text={t('delete')}
        btnColor={theme.error}
        testID="delete_number_delete_btn"
        onPress={closeAnd(onConfirmDelete)}
      />
      <Button
        text={t('cancel')}
        btnColor={theme.btnSecondary}
        testID="delete_number_cancel_btn"
        onPress={closeAnd(onCancelDelete)}
      />
    </PictureSheet>
  );
}
