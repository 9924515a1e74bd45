/*
 * Sorts the events client's diagnostics into log lines and recorded errors of the crash reporter.
 * What has been reported is kept for the module's lifetime, so a repeated trouble adds nothing.
 */
import {ErrorIds} from '#/core/constants/ErrorIds';
import {crashReporter} from '#/platform/crashReporter/crashReporter';

import {type EventsDiagnostic, type EventsDiagnosticCode} from '../eventsClient/EventsClientOptions';

const TROUBLES: EventsDiagnosticCode[] = [
  'dropped_batch',
  'internal_error',
  'invalid_event',
  'queue_overflow',
  'rejected',
  'storage_error',
  'unauthorized',
];
const reported = new Set<EventsDiagnosticCode>();

/** Each kind of trouble reaches the crash reporter once a run. */
export function reportDiagnostic(diagnostic: EventsDiagnostic) {
  const {code, message, count, requestId} = diagnostic;
  const line = `OstravineEvents ${JSON.stringify(diagnostic)}`;
  // Normal traffic leaves a log line only, and only with a request id to follow it by.
  if (requestId && (code === 'retrying' || (code === 'delivered' && count === 1))) {
    crashReporter.log(line);
    return;
  }
  // A delivery with a count of 2 ends here without a trace, as it is no trouble.
  if (!TROUBLES.includes(code) || reported.has(code)) return;
  reported.add(code);
  crashReporter.log(line);
  crashReporter.recordError(
    new Error(`OstravineEvents ${code}: ${message}`),
    ErrorIds.ostravineEventsDiagnosticFailed,
  );
}
