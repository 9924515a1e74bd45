import {useRef} from 'react';

import {type AnalyticsEventName} from '#/analytics/AnalyticsEventNames';
import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {type EventParameters} from '#/platform/analytics/EventParameters';

/** Which sinks a report skips, and whether testers see it. */
type Delivery = [skipsAppAnalytics?: boolean, skipsMessaging?: boolean, isForTesters?: boolean];

/** Reports a question to the viewer: that it was shown, how it was answered, or that it was left without an answer. */
export function useQuestion(question: EventParameters) {
  const phase = useRef<'closed' | 'shown' | 'answered'>('closed');
  const log = (name: AnalyticsEventName, details?: EventParameters, delivery: Delivery = []) =>
    AnalyticsModule.getInstance().logEvent(name, {...question, ...details}, ...delivery);

  function show(details?: EventParameters) {
    if (phase.current !== 'closed') return;
    phase.current = 'shown';
    log('question_shown', details);
  }
  function answer(details: EventParameters, ...delivery: Delivery) {
    show();
    phase.current = 'answered';
    log('question_answered', details, delivery);
  }
  /** What is shown next is a new question. */
  function leave(details: EventParameters) {
    if (phase.current === 'shown') answer(details);
    phase.current = 'closed';
  }
  return {show, answer, leave};
}
