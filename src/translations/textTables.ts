import * as en from './en';

type Features = Readonly<Record<string, Readonly<Record<string, string>>>>;
type Intersection<Union> = (Union extends unknown ? (member: Union) => void : never) extends (
  member: infer All,
) => void
  ? All
  : never;

/** Every English text by its key. */
export type EnglishTexts = Intersection<(typeof en)[keyof typeof en]>;

const join = (features: Features): Record<string, string> => Object.assign({}, ...Object.values(features));

export const englishTexts = join(en);

/** The languages beside English that have texts, fetched when they are first chosen. */
export const textLoaders: Readonly<Record<string, (() => Promise<Record<string, string>>) | undefined>> = {
  de: async () => join(await import('./de')),
};
