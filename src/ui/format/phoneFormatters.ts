import { type CountryCode, type PhoneNumber, parsePhoneNumberFromString } from 'libphonenumber-js';
import { unformatPhone } from './texts';

const NATIONAL_DIGITS = 10;

const MARKET_BY_FIRST_DIGIT: Record<string, 'US' | 'SG' | 'HK'> = { 1: 'US', 6: 'SG', 8: 'HK' };

class PhoneFormatters {
  readonly SG_COUNTRY_CODE = '65';

  /** Returns the international form of "(212) 555-0123" or "null65 6123 4567", as members and back ends write them. */
  getValidNumber = (text: string): string => {
    const cleaned = text.replace(/^null/, '').replace(/-+/g, '');
    const digits = (text.startsWith('+') ? cleaned.slice(1) : cleaned)
      .replace('(', '')
      .replace(')', '')
      .replace(/\s/g, '');
    const lacksCountry = digits.length === NATIONAL_DIGITS && !this.isSingaporean(text, digits);
    return `+${lacksCountry ? '1' : ''}${digits}`;
  };

  getParsedNumber = (text: string | null | undefined): PhoneNumber | null =>
    text ? (parsePhoneNumberFromString(this.getValidNumber(text)) ?? null) : null;

  /** Calling code and national form: "1 (212) 555-0123". */
  formatPhone = (text: string | null | undefined): string | null => {
    const number = this.getParsedNumber(text);
    return number && `${number.countryCallingCode} ${number.formatNational()}`;
  };

  getPhoneCountryCode = (text: string | null | undefined): CountryCode | null =>
    this.getParsedNumber(text)?.country ?? null;

  getPhoneNationalNumber = (text: string | null | undefined): string | null =>
    this.getParsedNumber(text)?.formatNational() ?? null;

  /** "tel:+12125550123" */
  getPhoneUri = (text: string | null | undefined): string | null =>
    this.getParsedNumber(text)?.getURI() ?? null;

  getPrefixCountry = (text: string | null | undefined): 'US' | 'SG' | 'HK' | null =>
    MARKET_BY_FIRST_DIGIT[text?.charAt(0) ?? ''] ?? null;

  /** For a field in which a US number is typed: refuses an eleventh digit, and formats the number once it is valid. */
  getNationalParsedNUmber = (text: string): string => {
    const isTooLong = unformatPhone(text).length > NATIONAL_DIGITS;
    const kept = isTooLong ? text.slice(0, -1) : text;
    const number = this.getParsedNumber(`1${kept}`);
    return number?.isValid() ? number.formatNational() : kept;
  };

  /** US area codes such as 656 begin like Singapore's calling code 65. A separator after the third digit marks them. */
  private isSingaporean(text: string, digits: string): boolean {
    const hasAreaCode = /^\D*\d{3}\D/.test(text);
    return (
      !hasAreaCode &&
      digits.startsWith(this.SG_COUNTRY_CODE) &&
      parsePhoneNumberFromString(`+${digits}`)?.isValid() === true
    );
  }
}

export const phoneFormatters = new PhoneFormatters();

/** Removes the characters that people put between digits. */
export function getValidRequestNumber(text: string): string {
  return text.replace(/[-\s"'()]/g, '');
}

/** Like `phoneFormatters.getParsedNumber`, but returns an empty string if the number can't be parsed. */
export function getParsedNumber(text: string): PhoneNumber | '' {
  return phoneFormatters.getParsedNumber(text) ?? '';
}
