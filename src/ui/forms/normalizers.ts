import { phoneFormatters } from '@/ui/format/phoneFormatters';

// Each normaliser takes the text just typed, and returns the text to keep.

function digitsOf(text: string): string {
  return text.replace(/\D/g, '');
}

export function normalizePostalCode(text: string, maxLength = 6): string {
  return text && digitsOf(text).slice(0, maxLength);
}

export function normalizeSGPostalCode(text: string): string {
  return normalizePostalCode(text);
}

/** Five digits, or nine with a hyphen after the fifth. */
export function normalizeUSPostalCode(text: string): string {
  // Leave the hyphen in place while one of the first five digits is corrected, or the cursor would jump to the end.
  if (/^\d{0,6}-\d{1,4}$/.test(text)) return text;
  const digits = normalizePostalCode(text, 9);
  return digits.length > 5 ? `${digits.slice(0, 5)}-${digits.slice(5)}` : digits;
}

export function phoneNormalizer(text: string): string {
  return digitsOf(text);
}

/**
 * Numbers from autofill come with their country code. Strip it first, or the maximum length cuts off the last digit.
 * No US area code begins with 1.
 */
export function phoneNormalizerNational(text: string): string {
  const digits = digitsOf(text);
  const hasCountryCode = /^\s*\+1/.test(text) || (digits.length === 11 && digits.startsWith('1'));
  const national = hasCountryCode ? text.replace(/^\D*1[\s-]*/, '') : text;
  // A copied number may contain dots and invisible characters: each would count as a digit.
  return phoneFormatters.getNationalParsedNUmber(national.replace(/[^\d ()-]/g, ''));
}
