/** Numbers come back rounded, halves upwards; anything else, such as a missing value, comes back as it is. */
export function safeRound<Value>(value: Value): Value | number {
  return typeof value === 'number' ? Math.round(value) : value;
}

export function roundTenth<Value>(value: Value): Value | number {
  return typeof value === 'number' ? Math.round(value * 10) / 10 : value;
}

/** By the exact value of the number, halves upwards: 80.455 lies just below its half. */
export function roundHundredth(value: number): number {
  return Number(value.toFixed(2));
}

/** To a multiple of ten, as food labels do: 124 is 120, 125 is 130. */
export function roundCalories<Value>(value: Value): Value | number {
  if (typeof value !== 'number') return value;
  const rest = value % 10;
  return value - rest + (rest < 5 ? 0 : 10);
}

/** "12,345" in every language. On a phone `toLocaleString` makes such a formatter at each call. */
export const formatNumber = new Intl.NumberFormat('en-US').format;

const percentage = new Intl.NumberFormat('en-US', {
  minimumFractionDigits: 1,
  maximumFractionDigits: 1,
});

/** "12.0%", but "0%". */
export function formatPercentage(value: number | null | undefined): string {
  return value ? `${percentage.format(value)}%` : '0%';
}

/** The first comma only: no field takes a million. */
export function removeCommas(text: string): string {
  return text.replace(',', '');
}
