const KILOS_IN_A_POUND = 0.45359237;
const CENTIMETRES_IN_AN_INCH = 2.54;

export function round(value: number, decimals: number): number {
  return Number(value.toFixed(decimals));
}

export const poundsToKilos = (pounds: number) => pounds * KILOS_IN_A_POUND;
export const kilosToPounds = (kilos: number) => kilos / KILOS_IN_A_POUND;
export const ouncesToGrams = (ounces: number) => (ounces / 16) * KILOS_IN_A_POUND * 1000;
export const gramsToOunces = (grams: number) => (grams / 1000 / KILOS_IN_A_POUND) * 16;
export const inchesToCentimetres = (inches: number) => inches * CENTIMETRES_IN_AN_INCH;
export const centimetresToInches = (centimetres: number) => centimetres / CENTIMETRES_IN_AN_INCH;

const MILLILITRES_IN_A_FLUID_OUNCE = 29.5735;

export const fluidOuncesToMillilitres = (ounces: number) => ounces * MILLILITRES_IN_A_FLUID_OUNCE;
export const millilitresToFluidOunces = (millilitres: number) =>
  millilitres / MILLILITRES_IN_A_FLUID_OUNCE;
