import {useTranslation} from 'react-i18next';

import {useQuestion} from '#/analytics/hooks/useQuestion';
import {StayConnectedIcon} from '#/assets/pictures/StayConnectedIcon';
import {PromptSheet} from '#/navigation/modals/PromptSheet';
import {Navigation} from '#/navigation/Navigation';
import {Login} from '#/navigation/Navigators';

import {CallToActionPanel} from './CallToActionPanel';
import {ModalHeader} from './ModalHeader';
import {type EngagementSheetProps, useEngagementSheet} from './useEngagementSheet';

const QUESTION = {id: 'LoginModal', type: 'modal', text: 'Stay Connected!'};

/** Invites a viewer without an account to sign in. */
export function LoginModal(props: EngagementSheetProps) {
  const {place, backdropOpacity} = props;
  const {t} = useTranslation();
  const {sheet, close, refuse, handleClosing, handleDismiss} = useEngagementSheet('login', props);
  const question = useQuestion({...QUESTION, place});

  function signIn() {
    question.answer({option: 'login'});
    close();
    const params = {shouldShowToast: true, fromOnboarding: place === 'onboarding'};
    Navigation.navigate({routeName: Login.ROOT, params: {screen: Login.SIGN_IN, params}});
  }

  return (
    <PromptSheet
      ref={sheet}
      title={t('stayConnected')}
      isBlocking
      backdropOpacity={backdropOpacity}
      testID="login_modal"
      onShown={() => question.show({option: 'login / close'})}
      onClosing={() => {
        question.leave({option: 'close'});
        handleClosing();
      }}
      onDismiss={handleDismiss}
      onEscape={refuse}
    >
      <ModalHeader
        title={t('stayConnected')}
        description={t('stayConnectedDescription')}
        icon={StayConnectedIcon}
        onClose={close}
        onCloseButtonPress={props.onCloseButtonPress}
      />
      <CallToActionPanel text={t('signIn')} testID="engagement_modal_login_button" onPress={signIn} />
    </PromptSheet>
  );
}
