import {useEffect, useEffectEvent} from 'react';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';

type Question = {place?: string; id: string; type: string};

/**
 * Tells analytics once that a screen is open, as a question to the viewer with these options. Gives what tells the
 * answer.
 */
export function useScreenQuestion(question: Question, options: string) {
  const log = (name: 'question_shown' | 'question_answered', option: string, details?: object) =>
    AnalyticsModule.getInstance().logEvent(name, {...question, option, ...details});
  const show = useEffectEvent(() => log('question_shown', options));
  useEffect(() => show(), []);
  return (option: string, details?: object) => log('question_answered', option, details);
}
