export function formatNumberWithCommas(value?: number | string | null) {
  const number = Number(value ?? 0);
  return Number.isNaN(number) ? '0' : number.toLocaleString('en', {maximumFractionDigits: 0});
}
