import i18next from 'i18next';

/** By the rules of the language that is shown: a Turkish i keeps its dot, Greek capitals lose their accents. */
export const toCapitals = (text: string) => text.toLocaleUpperCase(i18next.language);
