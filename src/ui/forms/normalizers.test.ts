/*
 * Runs each normaliser on a typed text and compares the text it keeps.
 */
import {
  normalizeSGPostalCode,
  normalizeUSPostalCode,
  phoneNormalizer,
  phoneNormalizerNational,
} from './normalizers';

// The US code is cut to nine digits, so '1234567890' loses its 0. '129345-6789' stays as typed,
// because up to six digits before the hyphen are tolerated while one of them is being corrected.
// For phones, '1-212-555-0123' loses its leading 1 as a country code, having 11 digits, whereas
// '(212) 555-01234' also has 11 but begins with 2, and loses its last.
test.each([
  [normalizeUSPostalCode, '', ''],
  [normalizeUSPostalCode, 'abc', ''],
  [normalizeUSPostalCode, '12345-', '12345'],
  [normalizeUSPostalCode, '123456', '12345-6'],
  [normalizeUSPostalCode, '12345-6789', '12345-6789'],
  [normalizeUSPostalCode, '1234567890', '12345-6789'],
  [normalizeUSPostalCode, '1245-6789', '1245-6789'],
  [normalizeUSPostalCode, '129345-6789', '129345-6789'],
  [normalizeSGPostalCode, '123 4567', '123456'],
  [phoneNormalizer, '(212) 555-0123x', '2125550123'],
  [phoneNormalizerNational, '2125', '2125'],
  [phoneNormalizerNational, '2125550123', '(212) 555-0123'],
  [phoneNormalizerNational, '(212) 555-01234', '(212) 555-0123'],
  // Numbers as autofill and address books write them: no digit may get lost.
  [phoneNormalizerNational, '+1 212 555 0123', '(212) 555-0123'],
  [phoneNormalizerNational, '+12125550123', '(212) 555-0123'],
  [phoneNormalizerNational, '1-212-555-0123', '(212) 555-0123'],
  [phoneNormalizerNational, '1 (212) 555-0123', '(212) 555-0123'],
  [phoneNormalizerNational, '212.555.0123', '(212) 555-0123'],
  [phoneNormalizerNational, '\u202a(212)\u00a0555\u20110123\u202c', '(212) 555-0123'],
])('%p keeps of "%s" "%s"', (normalize, typed, kept) => {
  expect(normalize(typed)).toBe(kept);
});
