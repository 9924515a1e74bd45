import * as Sentry from '@sentry/react-native';

import {type Tracing} from '#/platform/analytics/Tracing';
import {setting} from '#/platform/settings/settings';

const tracedHosts = setting('SENTRY_TRACED_HOSTS').split(',').filter(Boolean);

/** There the client calls nothing fatal. A promise that failed stops nothing. */
const isUncaughtInBrowser = ({exception}: Sentry.ErrorEvent) =>
  exception?.values?.some(
    ({mechanism}) => mechanism?.handled === false && !mechanism.type.endsWith('unhandledrejection'),
  ) ?? false;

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
      beforeSend: event => (event.level === 'fatal' || isUncaughtInBrowser(event) ? event : null),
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
  wrapRoot: Root => Sentry.wrap(Root),
  startInactiveSpan: span => Sentry.startInactiveSpan(span),
  captureException: (error, tags) => void Sentry.captureException(error, {tags}),
  setUser: user => Sentry.setUser(user),
};

export const captureCrash = (error: unknown) => void Sentry.captureException(error, {level: 'fatal'});

export const startSpanAt = (span: Parameters<Tracing['startInactiveSpan']>[0], startTime: number) =>
  Sentry.startInactiveSpan({...span, startTime});
