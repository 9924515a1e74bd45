import {useTranslation} from 'react-i18next';

import {WhatsAppLogo} from '#/assets/pictures/WhatsAppLogo';
import {moderateScale} from '#/core/scaling/scaling';
import {useStyles} from '#/ui/styles/useStyles';

import {PromptButton} from '../frame/PromptButton';
import {PromptWindow} from '../frame/PromptWindow';

type Props = {description: string; onContinue: () => void; onClose: () => void};

const LOGO = 120;

export function WhatsAppConsentSheetContent({description, onContinue, onClose}: Props) {
  const {t} = useTranslation();
  return (
    <PromptWindow
      picture={<WhatsAppLogo {...useStyles(createLogoSize)} />}
      pictureAbove={LOGO / 2}
      pictureBelow={LOGO / 2}
      title={t('linkWhatsApp')}
      text={description}
      closeTestID="whatsapp_consent_close_btn"
      onClosePress={onClose}
    >
      <PromptButton text={t('continue')} testID="whatsapp_consent_continue_btn" onPress={onContinue} />
    </PromptWindow>
  );
}

const createLogoSize = () => ({width: moderateScale(LOGO), height: moderateScale(LOGO)});
