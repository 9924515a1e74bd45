import * as Sentry from '@sentry/react-native';

import {type Tracing} from '#/platform/analytics/Tracing';
import {setting} from '#/platform/settings/settings';

const tracedHosts = setting('SENTRY_TRACED_HOSTS').split(',').filter(Boolean);

export const tracing: Tracing = {
  start({environment, tracesSampleRate, profilesSampleRate}) {
    const dsn = setting('SENTRY_DSN');
    if (!dsn) return;
    Sentry.init({
      dsn,
      environment,
      tracesSampleRate,
      profilesSampleRate,
      sendDefaultPii: true,
      enableLogs: false,
      enableAutoPerformanceTracing: true,
      enableAppStartTracking: true,
      enableWatchdogTerminationTracking: false,
      enableAppHangTracking: false,
      enableNativeFramesTracking: false,
      enableStallTracking: false,
      replaysOnErrorSampleRate: 0,
      replaysSessionSampleRate: 0,
      // What the app has caught goes to the crash reporter.
      beforeSend: event => (event.level === 'fatal' ? event : null),
      integrations: defaults => [
        ...defaults.filter(({name}) => name !== 'Console' && name !== 'ReactNativeInfo'),
        Sentry.reactNativeTracingIntegration({
          traceFetch: true,
          traceXHR: true,
          enableHTTPTimings: tracesSampleRate > 0,
          shouldCreateSpanForRequest: url => tracedHosts.some(host => url.includes(host)),
        }),
      ],
    });
  },
  startInactiveSpan: span => Sentry.startInactiveSpan(span),
  captureException: (error, tags) => void Sentry.captureException(error, {tags}),
  setUser: user => Sentry.setUser(user),
};
