import i18next from 'i18next';

import {matchLocale} from './deviceLanguage';
import {findLanguage} from './languages';
import {getLanguageFromDeepLink, getLanguageKeyFromDeepLink} from './linkLanguage';
import {setupI18n} from './setupI18n';
import {showLanguage} from './showLanguage';

test.each([
  ['fil_PH', 'fil'],
  ['nb_NO', 'no'],
  ['in_ID', 'id'],
  ['ca_ES', 'es'],
  ['zh_CN_#Hans', 'zh'],
  ['ru_RU', 'en'],
  ['hi_IN', 'en'],
  // The region must not win over the language.
  ['sv_FI', 'sv'],
  ['ms-ID', 'ms'],
  ['tr_DE', 'tr'],
])('a device set to %s gets the app in %s', (locale, language) => {
  expect(matchLocale(locale)).toBe(language);
});

test('the language that a campaign names', () => {
  expect(getLanguageFromDeepLink('summer_local_(FR)_v2')).toBe('fr');
  expect(getLanguageFromDeepLink('summer_local_(xx)')).toBeUndefined();
  expect(getLanguageFromDeepLink('summer_(fr)')).toBeUndefined();
  const utmCampaign = 'spring_local_(de)';
  expect(getLanguageKeyFromDeepLink({utmCampaign, adName: 'plain'})).toBe('de');
  expect(getLanguageKeyFromDeepLink({utmCampaign})).toBeUndefined();
});

test('texts follow the last language chosen and fall back to English', async () => {
  setupI18n('en');
  expect(i18next.t('cancel')).toBe('Cancel');
  await Promise.all([showLanguage('he'), showLanguage('de')]);
  expect(i18next.t('cancel')).toBe('Abbrechen');
  await Promise.all([showLanguage('de'), showLanguage('ar')]);
  expect(i18next.t('cancel')).toBe('Cancel');
  // Capitals, dates and the reading direction are English then, too.
  expect(i18next.language).toBe('en');
  expect(findLanguage('ar')?.dateLocale).toBe('en-US');
});
