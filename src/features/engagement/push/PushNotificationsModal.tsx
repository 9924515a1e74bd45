import {useTranslation} from 'react-i18next';

import {PromptSheet} from '#/navigation/modals/PromptSheet';

import {CallToActionPanel} from '../sheets/CallToActionPanel';
import {ModalHeader} from '../sheets/ModalHeader';
import {type EngagementSheetProps, useEngagementSheet} from '../sheets/useEngagementSheet';
import {usePushConsentOptimization} from '../sheets/usePushConsentOptimization';
import {PushNotificationsUnifiedContent} from './PushNotificationsUnifiedContent';
import {optimizedPush, PUSH_ANALYTICS, standardPush} from './pushVariants';
import {usePushNotificationsModalFlow} from './usePushNotificationsModalFlow';

/** Asks the viewer to allow notifications, in its own words or in those of whoever opened it. */
export function PushNotificationsModal(props: EngagementSheetProps) {
  const {place, pushContent, onCloseButtonPress} = props;
  const {t} = useTranslation();
  const {sheet, close, refuse, handleClosing, handleDismiss} = useEngagementSheet('pushNotifications', props);
  const variant = usePushConsentOptimization().isFeatureEnabled ? optimizedPush : standardPush;
  const {onShown, onClosing, onCtaPress} = usePushNotificationsModalFlow({
    place,
    onClose: close,
    ...PUSH_ANALYTICS,
    ...(pushContent
      ? {analyticsText: pushContent.analyticsText, source: pushContent.source}
      : {
          analyticsId: variant.analyticsId,
          analyticsType: variant.analyticsType,
          successToastKey: variant.successToastKey,
        }),
  });
  return (
    <PromptSheet
      ref={sheet}
      title={pushContent?.title ?? t(variant.titleKey)}
      isBlocking
      testID="push_notifications_modal"
      onShown={onShown}
      onClosing={() => {
        onClosing();
        handleClosing();
      }}
      onDismiss={handleDismiss}
      onEscape={refuse}
    >
      {pushContent ? (
        <PushNotificationsUnifiedContent
          content={pushContent}
          ctaText={t('turnOnNotifications')}
          ctaTestID={variant.ctaTestID}
          onCtaPress={onCtaPress}
          onSecondaryPress={close}
          onClosePress={refuse}
        />
      ) : (
        <>
          <ModalHeader
            title={t(variant.titleKey)}
            titleType={variant.titleType}
            description={t('subscribeForNewReleases')}
            icon={variant.icon}
            bgIcon={variant.bgIcon}
            onClose={close}
            onCloseButtonPress={onCloseButtonPress}
          />
          <CallToActionPanel text={t(variant.ctaKey)} testID={variant.ctaTestID} onPress={onCtaPress} />
        </>
      )}
    </PromptSheet>
  );
}
