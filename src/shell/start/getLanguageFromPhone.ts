import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {type ELanguage} from '#/core/constants/enumerations/ELanguage';
import {getDeviceLocaleIdentifier} from '#/core/device/getDeviceLocaleIdentifier';
import {matchLocale} from '#/core/languages/deviceLanguage';

let language: ELanguage | undefined;

/** The app's language for this device, settled once in a start; analytics is told the device's locale with it. */
export function getLanguageFromPhone() {
  if (language) return language;
  const identifier = getDeviceLocaleIdentifier() ?? 'en';
  AnalyticsModule.getInstance().setUserProperty('locale_from_device', identifier);
  return (language = matchLocale(identifier));
}
