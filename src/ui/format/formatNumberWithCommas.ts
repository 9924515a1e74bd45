import i18next from 'i18next';

/** Whole, its thousands grouped as the language that is shown does it. */
export function formatNumberWithCommas(value?: number | string | null) {
  const number = Number(value ?? 0);
  return Number.isNaN(number) ? '0' : number.toLocaleString(i18next.language, {maximumFractionDigits: 0});
}
