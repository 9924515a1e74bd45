import {setConfigOverride} from '../storage/configOverrides';
import {appLaunchParamsUtils} from './appLaunchParamsUtils';

/** Stores the remote-configuration overrides of this launch beside those of earlier ones. */
export function initializeLaunchParamConfigs() {
  for (const [key, text] of Object.entries(appLaunchParamsUtils.getConfigOverrides())) {
    setConfigOverride(key, text);
  }
}
