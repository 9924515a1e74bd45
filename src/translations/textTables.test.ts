import * as en from './en';
import {englishTexts, textLoaders} from './textTables';

const placeholders = (text = '') => (text.match(/{{.*?}}|<\/?\w+>/g) ?? []).sort();

test('no key stands in two features', () => {
  const keys = Object.values(en).flatMap(texts => Object.keys(texts));
  expect(keys.filter((key, index) => keys.indexOf(key) !== index)).toEqual([]);
});

test.each(Object.entries(textLoaders))(
  '%s has every text, with the same values and tags',
  async (_, load) => {
    const texts = await load!();
    // Plural forms differ by language: "other" is the one that all have.
    const keys = Object.keys(englishTexts).filter(key => !/_(zero|one|two|few|many)$/.test(key));
    expect(keys.filter(key => !texts[key])).toEqual([]);
    const differing = keys.filter(
      key => placeholders(texts[key]).join() !== placeholders(englishTexts[key]).join(),
    );
    expect(differing).toEqual([]);
  },
);
