import {ELanguage} from '../constants/enumerations/ELanguage';
import {getDeviceLocaleIdentifier} from '../device/getDeviceLocaleIdentifier';
import {findLanguage, languages} from './languages';

/**
 * The app's language for a device locale such as pt_BR or zh_CN_#Hans. A language that the app doesn't
 * have counts as the first one whose code occurs in the locale: nb_NO is Norwegian, ca_ES Spanish.
 */
export function matchLocale(identifier: string): ELanguage {
  const locale = identifier.toLowerCase().split('#')[0]!;
  const language = findLanguage(locale.split(/[_-]/)[0]!) ?? languages.find(({key}) => locale.includes(key));
  return language?.key ?? ELanguage.English;
}

export const getDeviceLocaleTag = () =>
  (getDeviceLocaleIdentifier() ?? 'en-US').split('#')[0]!.replaceAll('_', '-');
