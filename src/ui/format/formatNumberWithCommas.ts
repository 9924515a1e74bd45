const grouped = new Intl.NumberFormat('en-US', {maximumFractionDigits: 0});

export function formatNumberWithCommas(value?: number | string | null) {
  const number = Number(value ?? 0);
  return Number.isNaN(number) ? '0' : grouped.format(number);
}
