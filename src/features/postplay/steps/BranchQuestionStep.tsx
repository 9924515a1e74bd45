import {useEffect, useEffectEvent} from 'react';

import {EMPTY_LIST} from '#/core/store/emptyList';

import {logQuestionShown} from '../flow/postPlayEvents';
import {getQuestionStep} from '../flow/questions';
import {type PostPlayFlow} from '../flow/usePostPlayFlow';
import {QuestionStep} from './QuestionStep';

/** Asks, one after the other, what the viewer would rather watch. */
export function BranchQuestionStep({flow}: {flow: PostPlayFlow}) {
  const {branch, questions, questionIndex, answers} = flow;
  const question = questions[questionIndex];
  const reportShown = useEffectEvent(() =>
    logQuestionShown(branch, getQuestionStep(branch, questionIndex), question),
  );
  useEffect(() => reportShown(), [questionIndex]);
  if (!question) return null;
  return (
    <QuestionStep
      key={question.id}
      question={question}
      stepsCount={questions.length}
      stepIndex={questionIndex}
      selectedOptionIds={answers[question.id] ?? EMPTY_LIST}
      onToggleOption={flow.toggleOption}
      onContinue={() => flow.answerQuestion()}
      onChooseForMe={() => flow.answerQuestion(true)}
      onBack={flow.leaveQuestion}
      onSkip={() => flow.skip('not_now')}
    />
  );
}
