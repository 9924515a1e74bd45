/** Each has a Home of its own, named after it. What isn't translated stands there in English. */
export const homeLanguages = [
  ...['en', 'es', 'fr', 'de', 'pt', 'it', 'pl', 'fil', 'tr', 'id', 'ja', 'ko', 'uk', 'hu', 'ro', 'nl'],
  ...['cs', 'th', 'vi', 'zh', 'da', 'fi', 'no', 'sv', 'el', 'sr', 'sk', 'sl', 'hr', 'lt', 'lv', 'et', 'ms'],
];
