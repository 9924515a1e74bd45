import {appLaunchParamsUtils} from '#/core/launchParameters/appLaunchParamsUtils';
import {getConfigOverride} from '#/core/storage/configOverrides';
import {remoteConfigService} from '#/platform/services';

/** Every key that the service knows with its text; overrides count where launch parameters do. */
export function readAllConfigTexts(): Record<string, string> {
  const {areLaunchParamsAllowed} = appLaunchParamsUtils;
  const texts: Record<string, string> = {};
  for (const [key, value] of Object.entries(remoteConfigService.getAll()))
    texts[key] = (areLaunchParamsAllowed ? getConfigOverride(key) : undefined) ?? value.asString();
  return texts;
}
