import {useEffect, useEffectEvent, useRef} from 'react';

import {type EventParameters} from '#/platform/analytics/EventParameters';

import {type AnalyticsEventName} from '../AnalyticsEventNames';
import {AnalyticsModule} from '../AnalyticsModule';

/** Which sinks a report skips, and whether testers see it. */
type Delivery = [skipsAppAnalytics?: boolean, skipsMessaging?: boolean, isForTesters?: boolean];

/**
 * Reports a question to the viewer: that it was shown, how it was answered, or that it was left without an answer.
 * What all of its events say is given here, the rest with each.
 */
export function useQuestion(question: EventParameters) {
  const isUnanswered = useRef(false);
  const log = (name: AnalyticsEventName, details?: EventParameters, delivery: Delivery = []) =>
    AnalyticsModule.getInstance().logEvent(name, {...question, ...details}, ...delivery);

  function show(details?: EventParameters) {
    isUnanswered.current = true;
    log('question_shown', details);
  }
  function answer(details?: EventParameters, ...delivery: Delivery) {
    isUnanswered.current = false;
    log('question_answered', details, delivery);
  }
  /** Whoever has answered has nothing left open. */
  function leave(details: EventParameters) {
    if (isUnanswered.current) answer(details);
  }
  return {show, answer, leave};
}

/** A question that is there as long as its screen. */
export function useScreenQuestion(
  question: EventParameters,
  {shown, left}: {shown?: EventParameters; left?: EventParameters} = {},
) {
  const {show, answer, leave} = useQuestion(question);
  const enter = useEffectEvent(() => show(shown));
  const exit = useEffectEvent(() => left && leave(left));
  useEffect(() => {
    enter();
    return () => void exit();
  }, []);
  return answer;
}
