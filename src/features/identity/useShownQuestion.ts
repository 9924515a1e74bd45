import {useEffect, useEffectEvent} from 'react';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';

type Question = {place?: string; id: string; option: string; type: string};

/** Tells analytics once that a screen is open, as a question to the viewer. */
export function useShownQuestion(question: Question) {
  const log = useEffectEvent(() => AnalyticsModule.getInstance().logEvent('question_shown', question));
  useEffect(() => log(), []);
}
