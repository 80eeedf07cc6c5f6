const ANY_NUMBER = /^\d+\.?\d*$/;

/** Each from 0 to 9: those of Arabic, of Farsi and of Hindi. */
const OTHER_DIGITS = '٠١٢٣٤٥٦٧٨٩۰۱۲۳۴۵۶۷۸۹०१२३४५६७८९';

const decimalsOf = (text: string) => text.split('.')[1]?.length ?? 0;

/** A phone's keyboard for numbers has the digits of the phone's language. */
export function withLatinDigits(typed: string): string {
  return typed.replace(/\D/g, (sign) => {
    const at = OTHER_DIGITS.indexOf(sign);
    return at < 0 ? sign : String(at % 10);
  });
}

/**
 * Many phones write the decimal point as a comma, those in Arabic as a sign of their own. Typed behind the 0 of an empty
 * day, 24 is no "024".
 */
export function readTypedNumber(typed: string): string {
  return typed
    .trim()
    .replace(/[,\u066b]/, '.')
    .replace(/^0+(?=\d)/, '');
}

/**
 * How many characters a field has room for. A number or note from elsewhere can be longer than what may be typed: an
 * iPhone would refuse to shorten it, and Android would cut it off.
 */
export function roomFor(held: string, maxLength: number): number {
  return Math.max(held.length, maxLength);
}

/** The keyboard of a number field. With a point that the field refuses, "12.5" would become 125. */
export function keyboardFor(regexp: RegExp): 'decimal-pad' | 'number-pad' {
  return regexp.test('1.5') ? 'decimal-pad' : 'number-pad';
}

/**
 * Whether a number field that holds one text takes the other. A value from elsewhere (a scale, the other unit) can have
 * more decimals than `regexp` allows: it can be corrected all the same, as long as it gains none.
 */
export function takesNumber(regexp: RegExp, held: string, typed: string): boolean {
  if (typed === '' || regexp.test(typed)) return true;
  const hasSurplus = held.includes('.') && !regexp.test(held);
  return hasSurplus && ANY_NUMBER.test(typed) && decimalsOf(typed) <= decimalsOf(held);
}
