import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {useQuestion} from '#/analytics/hooks/useQuestion';
import {verticalScale} from '#/core/scaling/scaling';
import {type ModalComponentProps} from '#/navigation/modals/RegisteredModal';
import {useSheetHandle} from '#/navigation/modals/useSheetHandle';
import {useStyles} from '#/ui/styles/useStyles';

import {openContactSheet} from '../contact/openContactSheet';
import {ReasonRow} from '../frame/ReasonRow';
import {SurveySheet} from '../frame/SurveySheet';
import {EFeedbackReason, FEEDBACK_REASON_ANALYTICS_LABELS, FEEDBACK_REASONS} from './feedbackReasons';
import {thankForFeedback} from './thankForFeedback';

type Props = ModalComponentProps & {place?: string};

/** Asks what went wrong, and offers help with it. */
export function FeedbackReasonsModal({ref, onDismissCb, place}: Props) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  /** In the order of choosing. */
  const [chosen, setChosen] = useState<readonly EFeedbackReason[]>([]);
  const question = useQuestion({place, id: 'ace_form_2'});
  const {sheet, close} = useSheetHandle(ref);
  const option = chosen.map(reason => FEEDBACK_REASON_ANALYTICS_LABELS[reason]).join(', ');
  const hasProblem = chosen.some(reason => reason !== EFeedbackReason.NoIssues);

  const toggle = (reason: EFeedbackReason) =>
    setChosen(chosen.includes(reason) ? chosen.filter(other => other !== reason) : [...chosen, reason]);

  function send() {
    question.answer({option, type: 'send'});
    close();
    if (hasProblem)
      openContactSheet({place, customTitle: 'aceSupportTitle', customDescription: 'aceSupportDescription'});
  }
  function handleDismiss() {
    if (!hasProblem) thankForFeedback();
    question.leave({option, type: 'close'});
    setChosen([]);
    onDismissCb();
  }
  return (
    <SurveySheet
      ref={sheet}
      name="feedback_reasons"
      caption={t('feedbackShareTitleStep2')}
      question={t('feedbackReasonsQuestion')}
      sendButton={{text: t('feedbackSendButton'), isEnabled: chosen.length > 0, onPress: send}}
      onClose={close}
      onShown={question.show}
      onDismiss={handleDismiss}
    >
      <View style={styles.rows}>
        {FEEDBACK_REASONS.map(({reason, labelKey}) => (
          <ReasonRow
            key={reason}
            label={t(labelKey)}
            selected={chosen.includes(reason)}
            testID={`feedback_reason_${reason}`}
            onPress={() => toggle(reason)}
          />
        ))}
      </View>
    </SurveySheet>
  );
}

const createStyles = () => StyleSheet.create({rows: {gap: verticalScale(16)}});
