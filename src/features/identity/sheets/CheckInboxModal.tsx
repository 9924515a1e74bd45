import {type RefObject} from 'react';
import {useTranslation} from 'react-i18next';

import {OpenMailImage} from '#/assets/pictures/OpenMailImage';
import {Button} from '#/ui/controls/Button';
import {type ModalHandle} from '#/ui/sheets/ModalHandle';

import {PictureSheet} from './PictureSheet';

type Props = {
  ref: RefObject<ModalHandle | null>;
  /** As soon as the sheet moves away. */
  onClosing: () => void;
};

/** The mail with the way to a new password is sent. */
export function CheckInboxModal({ref, onClosing}: Props) {
  const {t} = useTranslation();
  return (
    <PictureSheet
      ref={ref}
      picture={OpenMailImage}
      title={t('checkYourInbox')}
      text={t('resetPasswordMessage2')}
      testID="check_inbox"
      onClosing={onClosing}
    >
      <Button text={t('gotIt')} testID="check_inbox_got_it_btn" onPress={() => ref.current?.dismiss()} />
    </PictureSheet>
  );
}
