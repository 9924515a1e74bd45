import {useRef, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {useQuestion} from '#/analytics/hooks/useQuestion';
import {EPqIssue, EPqSatisfaction, type PqOption} from '#/analytics/remoteConfig/PqFormData';
import {getPqFormData} from '#/analytics/remoteConfig/remoteConfigGetters';
import {verticalScale} from '#/core/scaling/scaling';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {type ModalComponentProps} from '#/navigation/modals/RegisteredModal';
import {useSheetHandle} from '#/navigation/modals/useSheetHandle';
import {type CancelTimer, clock} from '#/platform/clock/clock';
import {setPqFormAnswered} from '#/state/profile/userSlice';
import {type TranslationKey} from '#/translations/TranslationKey';
import {useStyles} from '#/ui/styles/useStyles';

import {ReasonRow} from '../frame/ReasonRow';
import {SurveySheet} from '../frame/SurveySheet';
import {handOverToChat} from './handOverToChat';
import {type PqOpening} from './PqOpening';
import {askForReview, thankForAnswer} from './thankForAnswer';

const ANSWER_SHOWN_MS = 400;

/** What the viewer has said so far. */
type Answers = {satisfaction?: EPqSatisfaction; issue?: EPqIssue};

/** Asks how satisfied the viewer is, and if not quite, what went wrong; leads them to the support with that. */
export function PqSatisfactionModal({
  ref,
  onDismissCb,
  place,
  trigger,
  source,
}: ModalComponentProps & Partial<PqOpening>) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  const dispatch = useAppDispatch();
  const number = useAppSelector(state => state.User.pqFormShownCounter);
  const [answers, setAnswers] = useState<Answers>({});
  const [isSecondStep, setIsSecondStep] = useState(false);
  /** Lets an answer be seen before the form goes on. */
  const pause = useRef<CancelTimer>(undefined);
  const {sheet, close} = useSheetHandle(ref);
  const event = {number, place1: place, trigger, ...(source && {source})};
  const satisfactionQuestion = useQuestion({...event, id: 'pq_form_1'});
  const issueQuestion = useQuestion({...event, id: 'pq_form_2'});
  const form = getPqFormData();

  function pauseThen(goOn: () => void) {
    pause.current = clock.after(ANSWER_SHOWN_MS, () => {
      pause.current = undefined;
      goOn();
    });
  }
  function chooseSatisfaction(satisfaction: EPqSatisfaction) {
    if (answers.satisfaction) return;
    setAnswers({satisfaction});
    dispatch(setPqFormAnswered(true));
    satisfactionQuestion.answer({option: satisfaction, type: 'send'});
    pauseThen(() => {
      if (satisfaction === EPqSatisfaction.Satisfied) return close();
      setIsSecondStep(true);
      issueQuestion.show();
    });
  }
  function chooseIssue(issue: EPqIssue) {
    if (answers.issue) return;
    setAnswers({...answers, issue});
    issueQuestion.answer({option: issue, type: 'send'});
    pauseThen(close);
  }
  function stopPause() {
    pause.current?.();
    pause.current = undefined;
  }
  function handleDismiss() {
    satisfactionQuestion.leave({type: 'close'});
    issueQuestion.leave({type: 'close'});
    setAnswers({});
    setIsSecondStep(false);
    finish(answers, place, onDismissCb);
  }

  const issueTitle = (
    answers.satisfaction === EPqSatisfaction.Neutral ? form.issuesNeutralTitleKey : form.issueTitleKey
  ) as TranslationKey;
  const rows = isSecondStep
    ? withNoIssues(form.issueOptions, form.noIssuesLabelKey).map(option => ({
        ...option,
        isChosen: option.value === answers.issue,
        choose: () => chooseIssue(option.value),
      }))
    : form.satisfactionOptions.map(option => ({
        ...option,
        isChosen: option.value === answers.satisfaction,
        choose: () => chooseSatisfaction(option.value),
      }));
  return (
    <SurveySheet
      ref={sheet}
      name="pq_form"
      caption={isSecondStep ? undefined : t(form.subtitleKey as TranslationKey)}
      question={t(isSecondStep ? issueTitle : (form.satisfactionTitleKey as TranslationKey))}
      hasCross={form.showCloseButton}
      onClose={close}
      onShown={satisfactionQuestion.show}
      onClosing={stopPause}
      onDismiss={handleDismiss}
    >
      <View role="radiogroup" style={styles.rows}>
        {rows.map(({value, labelKey, isChosen, choose}) => (
          <ReasonRow
            key={value}
            label={t(labelKey as TranslationKey)}
            selected={isChosen}
            role="radio"
            testID={`pq_form_${value}`}
            onPress={choose}
          />
        ))}
      </View>
    </SurveySheet>
  );
}

const withNoIssues = (options: PqOption<EPqIssue>[], labelKey: string) =>
  options.some(({value}) => value === EPqIssue.NoIssues)
    ? options
    : [...options, {labelKey, value: EPqIssue.NoIssues}];

/** What follows the form. It counts as open until `onEnd`. */
function finish({satisfaction, issue}: Answers, place: string | undefined, onEnd: () => void) {
  const hasProblem = issue !== undefined && issue !== EPqIssue.NoIssues;
  if (satisfaction === EPqSatisfaction.Dissatisfied || hasProblem) return handOverToChat(issue, onEnd);
  if (satisfaction) thankForAnswer(satisfaction, place);
  if (satisfaction === EPqSatisfaction.Satisfied || issue) askForReview();
  onEnd();
}

const createStyles = () => StyleSheet.create({rows: {gap: verticalScale(10)}});
