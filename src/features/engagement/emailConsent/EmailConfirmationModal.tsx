import {useRef} from 'react';
import {useTranslation} from 'react-i18next';

import {useQuestion} from '#/analytics/hooks/useQuestion';
import {IconWithBgGradient} from '#/assets/pictures/IconWithBgGradient';
import {OpenMailImage} from '#/assets/pictures/OpenMailImage';
import {OpenMailImageBG} from '#/assets/pictures/OpenMailImageBG';
import {moderateScale} from '#/core/scaling/scaling';
import {useAppDispatch} from '#/core/store/hooks';
import {type LaunchModalProps} from '#/navigation/modals/LaunchModal';
import {PromptSheet} from '#/navigation/modals/PromptSheet';
import {
  setIsEmailConfirmationModalApproved,
  setIsEmailConfirmationModalShown,
} from '#/state/profile/userSlice';
import {useStyles} from '#/ui/styles/useStyles';

import {PromptButton} from '../frame/PromptButton';
import {PromptWindow} from '../frame/PromptWindow';
import {useLaunchSheet} from '../frame/useLaunchSheet';
import {answerMarketingConsent} from '../messaging/marketingConsent';
import {type ConsentPlace, consentPlace} from './consentPlace';

const ACCEPTED = 'Sure I am in';
const DECLINED = "Don't want updates";
const CLOSED = 'Close';

const PICTURE = 120;
/** The light around the picture reaches higher than the picture itself. */
const PICTURE_SCALE = 1.1;
const ABOVE = (PICTURE * (1 + PICTURE_SCALE)) / 2;

/** Asks once in an account's life whether the viewer wants e-mails. */
export function EmailConfirmationModal({isOpen, onClose}: LaunchModalProps) {
  const {t} = useTranslation();
  const dispatch = useAppDispatch();
  const {sheet, close} = useLaunchSheet(isOpen);
  const {size, margin} = useStyles(createSizes);
  const question = useQuestion({id: 'marketing_consent', type: 'option'});
  const place = useRef<ConsentPlace>(undefined);
  const answer = useRef(CLOSED);

  function ask() {
    place.current = consentPlace.take();
    answer.current = CLOSED;
    question.show({place: place.current, option: [ACCEPTED, DECLINED, CLOSED].join(' / ')});
  }
  function settle() {
    // Taken away before it could be read, it doesn't count as asked.
    if (place.current) {
      const isAccepted = answer.current === ACCEPTED;
      question.answer({place: place.current, option: answer.current});
      answerMarketingConsent(isAccepted);
      dispatch(setIsEmailConfirmationModalShown(true));
      if (isAccepted) dispatch(setIsEmailConfirmationModalApproved(true));
      place.current = undefined;
    }
    onClose();
  }
  function reply(option: string) {
    answer.current = option;
    close();
  }
  return (
    <PromptSheet
      ref={sheet}
      title={t('emailConfirmationTitle')}
      testID="email_confirmation_modal"
      onShown={ask}
      onDismiss={settle}
    >
      <PromptWindow
        picture={
          <IconWithBgGradient
            icon={OpenMailImage}
            bgIcon={OpenMailImageBG}
            width={size}
            height={size}
            iconWidth={size}
            iconHeight={size}
            gradientScale={PICTURE_SCALE}
            additionalContainerStyle={{marginTop: margin}}
          />
        }
        pictureAbove={ABOVE}
        pictureBelow={PICTURE / 2}
        title={t('emailConfirmationTitle')}
        text={t('emailConfirmationMessage')}
        closeTestID="email_confirmation_close_btn"
        onClosePress={() => reply(CLOSED)}
      >
        <PromptButton
          text={t('sureIamIn')}
          testID="email_confirmation_accept_btn"
          onPress={() => reply(ACCEPTED)}
        />
        <PromptButton
          isSecondary
          text={t('iDonotWantUpdates')}
          testID="email_confirmation_decline_btn"
          onPress={() => reply(DECLINED)}
        />
      </PromptWindow>
    </PromptSheet>
  );
}

const createSizes = () => ({
  size: moderateScale(PICTURE),
  margin: moderateScale(ABOVE - PICTURE / 2),
});
