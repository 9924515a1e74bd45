import {type UserRecord} from '#/core/records/UserDocument';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {tracing} from '#/platform/services';

import {AnalyticsModule} from './AnalyticsModule';

/** Tells every sink whose events, errors and spans follow. Crash reports hear of no e-mail address. */
export function nameViewer({userId, email}: Pick<UserRecord, 'userId' | 'email'>) {
  const analytics = AnalyticsModule.getInstance();
  analytics.setUserId(userId);
  if (email) analytics.setUserProperty('email', email);
  crashReporter.setUserId(userId);
  tracing.setUser({id: userId, email: email || undefined});
}
