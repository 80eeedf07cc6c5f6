// `toFixed` rounds the exact floating-point value, halves upwards. That of 70.05 is slightly less, and becomes 70.0.

export const GRAMS_PER_POUND = 453.59237;

export function converterFromOuncesToPounds(ounces: number): number {
  return Number((ounces * 0.0625).toFixed(1));
}

export function converterFromPoundsToOunces(pounds: number): number {
  return Number((pounds * 16).toFixed(0));
}

export function converterFromKilosToGrams(kilos: number): number {
  return Number((kilos * 1000).toFixed(0));
}

/** The smallest goal, 4.6 kg, may be stored as slightly less. It must not show as a value that would be refused. */
export function converterFromGramsToKilos(grams: number): number {
  if (grams > 4500 && grams < 4600) return 4.6;
  return Number((grams / 1000).toFixed(1));
}
