import {getCrashlytics, log, recordError, setAttribute, setUserId} from '@react-native-firebase/crashlytics';

const crashlytics = getCrashlytics();

export const crashReportService = {
  recordError: (error: Error, id: string) => recordError(crashlytics, error, id),
  log: (line: string) => log(crashlytics, line),
  setUserId: (userId: string) => void setUserId(crashlytics, userId),
  setAttribute: (name: string, value: string) => void setAttribute(crashlytics, name, value),
};
