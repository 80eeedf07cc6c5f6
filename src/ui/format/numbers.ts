/** Numbers come back rounded, halves upwards; anything else, such as a missing value, comes back as it is. */
export function safeRound<Value>(value: Value): Value | number {
  return typeof value === 'number' ? Math.round(value) : value;
}

export function roundTenth<Value>(value: Value): Value | number {
  return typeof value === 'number' ? Math.round(value * 10) / 10 : value;
}

/** Rounds the exact floating-point value, halves upwards: 80.455 gives 80.45, as it is stored as slightly less. */
export function roundHundredth(value: number): number {
  return Number(value.toFixed(2));
}

/** Rounds to a multiple of ten, as food labels do: 124 becomes 120, 125 becomes 130. */
export function roundCalories<Value>(value: Value): Value | number {
  if (typeof value !== 'number') return value;
  const rest = value % 10;
  return value - rest + (rest < 5 ? 0 : 10);
}

/** Doesn't use `Intl.NumberFormat`: in a browser, its first use would delay the Today screen. */
function withCommas(text: string): string {
  const [whole = '', fraction] = text.split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, ',');
  return fraction ? `${grouped}.${fraction}` : grouped;
}

/** "12,345" or "0.125" in every language. */
export function formatNumber(value: number): string {
  return withCommas(String(Math.round(value * 1000) / 1000));
}

/** "12.0%", but "0%". */
export function formatPercentage(value: number | null | undefined): string {
  return value ? `${withCommas(value.toFixed(1))}%` : '0%';
}

/** Removes only the first comma: no field takes a million. */
export function removeCommas(text: string): string {
  return text.replace(',', '');
}
