import {getCrashlytics, log, recordError, setAttribute, setUserId} from '@react-native-firebase/crashlytics';

import {type CrashReportService} from '#/platform/crashReporter/crashReporter';

const crashlytics = getCrashlytics();

export const crashReportService: CrashReportService = {
  recordError: (error, id) => recordError(crashlytics, error, id),
  log: line => log(crashlytics, line),
  setUserId: userId => void setUserId(crashlytics, userId),
  setAttribute: (name, value) => void setAttribute(crashlytics, name, value),
};
