import {useEffect, useEffectEvent, useState} from 'react';

import {type EPostPlayAttribute} from '#/core/records/PostPlayAnswers';

import {logLovedMostShown} from '../flow/postPlayEvents';
import {LOVED_MOST_QUESTION} from '../flow/questions';
import {type PostPlayFlow} from '../flow/usePostPlayFlow';
import {QuestionStep} from './QuestionStep';

/** What the viewer loved most decides what is offered next. */
export function LovedMostStep({flow}: {flow: PostPlayFlow}) {
  const [selected, setSelected] = useState<string>();
  const reportShown = useEffectEvent(() => logLovedMostShown(flow.series));
  useEffect(() => reportShown(), []);
  return (
    <QuestionStep
      question={LOVED_MOST_QUESTION}
      selectedOptionIds={selected ? [selected] : []}
      onToggleOption={id => setSelected(selected === id ? undefined : id)}
      onContinue={() => selected && flow.answerLovedMost(selected as EPostPlayAttribute)}
      onBack={() => flow.skip('back')}
      onSkip={() => flow.skip('not_now')}
    />
  );
}
