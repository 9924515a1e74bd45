import {type EventParameters} from '#/platform/analytics/EventParameters';

/** A new or a returning account: sent at once. */
export const isOstravineCriticalEvent = (name: string, parameters: EventParameters) =>
  name === 'sign_up_success' ||
  (name === 'question_answered' && parameters.type === 'Login' && parameters.option === 'success');
