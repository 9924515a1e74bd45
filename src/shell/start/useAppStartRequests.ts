import {useConfigurationReport} from './useConfigurationReport';
import {useNewSeriesCandidates} from './useNewSeriesCandidates';
import {useStartupLoads} from './useStartupLoads';
import {useUserDocument} from './useUserDocument';

/** Loads what the app needs before it counts as started, and keeps the viewer's document live. */
export function useAppStartRequests() {
  useNewSeriesCandidates();
  useStartupLoads();
  useConfigurationReport();
  useUserDocument();
}
