import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {useQuestion} from '#/analytics/hooks/useQuestion';
import {useAppDispatch} from '#/core/store/hooks';
import {PromptSheet} from '#/navigation/modals/PromptSheet';
import {type ModalComponentProps} from '#/navigation/modals/RegisteredModal';
import {useSheetHandle} from '#/navigation/modals/useSheetHandle';
import {setRateUsFlowInProgress} from '#/state/app/appSlice';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';

import {ContactSupportContent} from './ContactSupportContent';
import {type ContactSheetData, openContactSheet} from './openContactSheet';

const SHARE_OF_WINDOW = 0.9;
const OPTIONS = 'Email/Live_chat/FAQ/Copy_email/Copy_number/Close';

/** All ways to the support. */
export function ContactUsModal({
  ref,
  onDismissCb,
  place,
  customTitle,
  customDescription,
}: ModalComponentProps & ContactSheetData) {
  const {t} = useTranslation();
  const dispatch = useAppDispatch();
  const {height} = useDimensions();
  const {top, bottom} = useSafeAreaInsets();
  const [contentHeight, setContentHeight] = useState(0);
  const {sheet, close} = useSheetHandle(ref);
  const question = useQuestion({
    id: 'contactUs',
    text: 'Contact support',
    place: place ?? 'My Account',
    type: 'option',
  });
  const maxHeight = Math.min(Math.round(height * SHARE_OF_WINDOW) + bottom, height - top);

  function handleDismiss() {
    question.leave({value: 'Close'});
    onDismissCb();
    dispatch(setRateUsFlowInProgress(false));
  }
  return (
    <PromptSheet
      ref={sheet}
      title={t(customTitle ?? 'contactSupportTitle')}
      testID="contact_us"
      maxHeight={maxHeight}
      isContentDraggable={contentHeight <= maxHeight}
      onContentHeight={setContentHeight}
      onShown={() => question.show({option: OPTIONS})}
      onDismiss={handleDismiss}
    >
      <ContactSupportContent
        customTitle={customTitle}
        customDescription={customDescription}
        onAnswered={value => question.answer({value})}
        onReopenAfterFaq={() => openContactSheet({place, customTitle, customDescription})}
        onClose={close}
      />
    </PromptSheet>
  );
}
