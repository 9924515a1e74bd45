import * as en from './en';
import {englishTexts, textLoaders} from './textTables';

const FORM = /_(zero|one|two|few|many|other)$/;
const NUMBERS = Array.from({length: 200}, (_, index) => index + 1);

const isPlural = (key: string) => `${key.replace(FORM, '')}_other` in englishTexts;
const placeholders = (text = '') => (text.match(/{{.*?}}|<\/?\w+>/g) ?? []).sort().join();

/** The plural forms that a language needs, each with the numbers that take it. */
function getForms(language: string) {
  const rules = new Intl.PluralRules(language);
  const forms = new Map<string, number[]>([['other', []]]);
  for (const number of NUMBERS) {
    const form = rules.select(number);
    forms.set(form, [...(forms.get(form) ?? []), number]);
  }
  return forms;
}

test('no key stands in two features', () => {
  const keys = Object.values(en).flatMap(texts => Object.keys(texts));
  expect(keys.filter((key, index) => keys.indexOf(key) !== index)).toEqual([]);
});

test.each(Object.entries(textLoaders))(
  '%s has every text and no other, with the same values and tags',
  async (language, load) => {
    const texts = await load!();
    const forms = getForms(language);
    const getKeys = (englishKeys: string[]) =>
      englishKeys.flatMap(key =>
        isPlural(key) ? [...forms.keys()].map(form => key.replace(FORM, `_${form}`)) : [key],
      );
    const wanted = getKeys(Object.keys(englishTexts));
    const differing = Object.keys(texts).filter(key => {
      const form = isPlural(key) && FORM.exec(key)![1]!;
      // What is said of one thing alone needn't count it.
      if (form && forms.get(form)?.join() === '1' && !placeholders(texts[key])) return false;
      const english = form ? key.replace(FORM, '_other') : key;
      return placeholders(texts[key]) !== placeholders(englishTexts[english]);
    });
    expect(wanted.filter(key => !texts[key])).toEqual([]);
    expect(Object.keys(texts).filter(key => !wanted.includes(key))).toEqual([]);
    expect(differing).toEqual([]);
  },
);
