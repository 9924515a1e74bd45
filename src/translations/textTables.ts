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

const whole = (table: {default: Record<string, string>}) => table.default;

/** The languages beside English that have texts, fetched when they are first chosen. */
export const textLoaders: Readonly<Record<string, (() => Promise<Record<string, string>>) | undefined>> = {
  es: () => import('./es.json').then(whole),
  fr: () => import('./fr.json').then(whole),
  de: () => import('./de.json').then(whole),
  pt: () => import('./pt.json').then(whole),
  it: () => import('./it.json').then(whole),
  pl: () => import('./pl.json').then(whole),
  fil: () => import('./fil.json').then(whole),
  tr: () => import('./tr.json').then(whole),
  id: () => import('./id.json').then(whole),
  ja: () => import('./ja.json').then(whole),
  ko: () => import('./ko.json').then(whole),
  uk: () => import('./uk.json').then(whole),
  hu: () => import('./hu.json').then(whole),
  ro: () => import('./ro.json').then(whole),
  nl: () => import('./nl.json').then(whole),
  cs: () => import('./cs.json').then(whole),
  th: () => import('./th.json').then(whole),
  vi: () => import('./vi.json').then(whole),
  zh: () => import('./zh.json').then(whole),
  da: () => import('./da.json').then(whole),
  fi: () => import('./fi.json').then(whole),
  no: () => import('./no.json').then(whole),
  sv: () => import('./sv.json').then(whole),
  el: () => import('./el.json').then(whole),
  sr: () => import('./sr.json').then(whole),
  sk: () => import('./sk.json').then(whole),
  sl: () => import('./sl.json').then(whole),
  hr: () => import('./hr.json').then(whole),
  lt: () => import('./lt.json').then(whole),
  lv: () => import('./lv.json').then(whole),
  et: () => import('./et.json').then(whole),
  ms: () => import('./ms.json').then(whole),
};
