import {AnalyticsModule} from '#/analytics/AnalyticsModule';

export const logToggleAnswered = (text: string, isEnabled: boolean) =>
  AnalyticsModule.getInstance().logEvent('question_answered', {
    place: 'My Account',
    id: 'Get Catch Up',
    option: 'enabled/disabled',
    type: 'option',
    text,
    value: isEnabled ? 'enabled' : 'disabled',
  });
