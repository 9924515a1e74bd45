import {crashReporter} from '#/platform/crashReporter/crashReporter';

import {crashReportService} from './crashReportService';

/** What the app reports also goes to the service. */
export function forwardCrashReports() {
  if (!crashReportService) return;
  const service = crashReportService;
  const kept = {...crashReporter};
  Object.assign(crashReporter, {
    recordError(error: unknown, id: string) {
      kept.recordError(error, id);
      service.recordError(error instanceof Error ? error : new Error(String(error)), id);
    },
    log(line: string) {
      kept.log(line);
      service.log(line);
    },
    setUserId(userId: string) {
      kept.setUserId(userId);
      service.setUserId(userId);
    },
    setAttribute(name: string, value: string) {
      kept.setAttribute(name, value);
      service.setAttribute(name, value);
    },
  } satisfies typeof crashReporter);
}
