import {BellWithStarsIcon} from '#/assets/pictures/BellWithStarsIcon';
import {type Picture} from '#/assets/pictures/IconWithBgGradient';
import {OpenMailImageBG} from '#/assets/pictures/OpenMailImageBG';
import {PhoneWithBells} from '#/assets/pictures/PhoneWithBells';
import {EText} from '#/core/constants/enumerations/EText';
import {type TranslationKey} from '#/translations/TranslationKey';

type PushVariant = {
  titleKey: TranslationKey;
  titleType?: EText;
  icon: Picture;
  bgIcon?: Picture;
  ctaKey: TranslationKey;
  ctaTestID: string;
  analyticsId: string;
  analyticsType: string;
  successToastKey?: TranslationKey;
};

export const PUSH_ANALYTICS = {
  analyticsId: 'PushModal',
  analyticsText: 'Stay tuned!',
  analyticsType: 'modal',
};

export const standardPush: PushVariant = {
  ...PUSH_ANALYTICS,
  titleKey: 'stayTuned',
  icon: PhoneWithBells,
  ctaKey: 'setNotificationsSentenceCase',
  ctaTestID: 'engagement_modal_set_notifications_button',
};

export const optimizedPush: PushVariant = {
  titleKey: 'stayTunedExcited',
  titleType: EText.Title1SemiBold,
  icon: BellWithStarsIcon,
  bgIcon: OpenMailImageBG,
  ctaKey: 'turnOnNotifications',
  ctaTestID: 'engagement_modal_turn_on_notifications_button',
  analyticsId: 'PushModal_session2',
  analyticsType: 'modal_paid',
  successToastKey: 'notificationsOnAllSet',
};
