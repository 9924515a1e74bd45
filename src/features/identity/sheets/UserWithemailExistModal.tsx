import {type RefObject} from 'react';
import {useTranslation} from 'react-i18next';

import {useQuestion} from '#/analytics/hooks/useQuestion';
import {GhostPicture} from '#/assets/pictures/GhostPicture';
import {Navigation} from '#/navigation/Navigation';
import {Button} from '#/ui/controls/Button';
import {type ModalHandle} from '#/ui/sheets/ModalHandle';

import {PictureSheet} from './PictureSheet';

type Props = {ref: RefObject<ModalHandle | null>; place?: string};

/** The typed e-mail has an account already: the viewer signs in to that one. */
export function UserWithemailExistModal({ref, place = 'Me Tab'}: Props) {
  const {t} = useTranslation();
  const question = useQuestion({place, id: 'account_exist', type: 'account_exist'});

  function goToStart() {
    question.answer({option: 'continue'});
    ref.current?.dismiss();
    Navigation.popToTop();
  }
  return (
    <PictureSheet
      ref={ref}
      picture={GhostPicture}
      title={t('userWithEmailAlreadyExists')}
      text={t('userWithEmailAlreadyExistsMessage')}
      testID="user-with-email-exist-modal"
      onShown={() => question.show({option: 'continue/close'})}
      onCrossPress={() => question.answer({option: 'close'})}
    >
      <Button text={t('gotIt')} testID="user-with-email-exist-modal-got-it-button" onPress={goToStart} />
    </PictureSheet>
  );
}
