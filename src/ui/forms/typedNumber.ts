const ANY_NUMBER = /^\d+\.?\d*$/;

/** The digits 0 to 9 of Arabic, then of Farsi, then of Hindi. */
const OTHER_DIGITS = '٠١٢٣٤٥٦٧٨٩۰۱۲۳۴۵۶۷۸۹०१२३४५६७८९';

const decimalsOf = (text: string) => text.split('.')[1]?.length ?? 0;

/** Converts Arabic, Farsi and Hindi digits: a phone's number keyboard has the digits of the phone's language. */
export function withLatinDigits(typed: string): string {
  return typed.replace(/\D/g, (sign) => {
    const at = OTHER_DIGITS.indexOf(sign);
    return at < 0 ? sign : String(at % 10);
  });
}

/**
 * Converts the decimal comma of many phones, and Arabic's own decimal separator, to a point. Removes leading zeros: 24
 * typed after the 0 of an empty day becomes "24", not "024".
 */
export function readTypedNumber(typed: string): string {
  return typed
    .trim()
    .replace(/[,\u066b]/, '.')
    .replace(/^0+(?=\d)/, '');
}

/**
 * Returns a field's `maxLength`. A number or note from elsewhere can be longer than what may be typed: with the usual
 * maximum, an iPhone would refuse to shorten it, and Android would cut it off.
 */
export function roomFor(held: string, maxLength: number): number {
  return Math.max(held.length, maxLength);
}

/** Returns a number field's keyboard: without a point if the field refuses one, or typing "12.5" would give 125. */
export function keyboardFor(regexp: RegExp): 'decimal-pad' | 'number-pad' {
  return regexp.test('1.5') ? 'decimal-pad' : 'number-pad';
}

/**
 * True if a number field that holds `held` accepts `typed`. A value from elsewhere (a scale, the other unit) can have
 * more decimals than `regexp` allows: it can still be corrected, as long as it gains none.
 */
export function takesNumber(regexp: RegExp, held: string, typed: string): boolean {
  if (typed === '' || regexp.test(typed)) return true;
  const hasSurplus = held.includes('.') && !regexp.test(held);
  return hasSurplus && ANY_NUMBER.test(typed) && decimalsOf(typed) <= decimalsOf(held);
}
