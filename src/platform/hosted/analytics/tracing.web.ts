import {type Tracing, type TracingSpan} from '#/platform/analytics/Tracing';
import {setting} from '#/platform/settings/settings';

import {createLater} from './createLater';

const isOn = setting('SENTRY_DSN') !== '';
const tell = isOn ? createLater(() => import('./sentry')) : () => undefined;

export const tracing: Tracing = {
  start(options) {
    if (!isOn) return;
    const crashes: unknown[] = [];
    const keep = ({error}: ErrorEvent) => void crashes.push(error);
    addEventListener('error', keep);
    tell(sentry => {
      sentry.tracing.start(options);
      removeEventListener('error', keep);
      crashes.forEach(sentry.captureCrash);
    });
  },
  // Its loading isn't the client's to measure.
  wrapRoot: Root => Root,
  startInactiveSpan(span) {
    const startTime = Date.now();
    let started: (TracingSpan & {end(endTime: number): void}) | undefined;
    tell(sentry => {
      started = sentry.startSpanAt(span, startTime);
    });
    return {
      setAttribute: (name, value) => tell(() => started?.setAttribute(name, value)),
      setStatus: status => tell(() => started?.setStatus(status)),
      end() {
        const endTime = Date.now();
        tell(() => started?.end(endTime));
      },
    };
  },
  captureException: (error, tags) => tell(sentry => sentry.tracing.captureException(error, tags)),
  setUser: user => tell(sentry => sentry.tracing.setUser(user)),
};
