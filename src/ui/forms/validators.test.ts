import { form } from './form';
import {
  length6,
  paymentechTest,
  required,
  USPostalCodeLength,
  validateExpiryDate,
  validatePhone,
} from './validators';

const invalidPhone = 'Invalid phone number';

test.each([
  { value: '', country: 'US', error: null },
  { value: '(212) 555-0123', country: 'US', error: null },
  { value: '2125550123', country: 'US', error: null },
  { value: '(212) 555-012', country: 'US', error: invalidPhone },
  { value: '6123 4567', country: 'SG', error: null },
  { value: '6123 4567', country: 'US', error: invalidPhone },
  { value: '2123 4567', country: 'HK', error: null },
  { value: 'call me', country: 'HK', error: invalidPhone },
] as const)('the phone number "$value" in $country', ({ value, country, error }) => {
  expect(validatePhone(value, { phoneFormCountry: country })).toBe(error);
});

test.each([
  { check: required('  '), error: 'Required' },
  { check: required(0), error: undefined },
  { check: required(undefined, {}, { creditCardCvv: '***' }, 'creditCardCvv'), error: undefined },
  { check: required('', {}, { creditCardCvv: '***' }, 'creditCardCvv'), error: 'Required' },
  { check: required(undefined, {}, { creditCardCvv: '***' }, 'city'), error: 'Required' },
  { check: validateExpiryDate('12/27'), error: undefined },
  { check: validateExpiryDate('13/27'), error: 'MM/YY' },
  { check: validateExpiryDate(''), error: 'Required' },
  { check: validateExpiryDate('', {}, {}, 'expiryDate'), error: 'MM/YY' },
  {
    check: validateExpiryDate(undefined, {}, { creditCardCvv: '***' }, 'expiryDate'),
    error: undefined,
  },
  { check: paymentechTest('4111-1111-1111-1111'), error: undefined },
  { check: paymentechTest('4111111111111111'), error: 'Use test card number please' },
  { check: length6('12345'), error: 'Postal code should be 6 digits' },
  { check: length6(''), error: undefined },
])('card and address fields, case %#', ({ check, error }) => {
  expect(check).toBe(error);
});

test('a US postal code has five digits, or nine and a hyphen', () => {
  const accepted = ['', '1234', '12345', '123456', '12345-678', '12345-6789'].filter(
    (code) => USPostalCodeLength(code) === undefined,
  );
  expect(accepted).toEqual(['', '12345', '12345-6789']);
});

test('e-mail addresses and passwords', () => {
  const emails = ['Ann.Lee@mail.kelvora.example', '"ann lee"@a.co', 'a@[10.0.0.1]'];
  const noEmails = [
    'ann@kelvora',
    'ann..lee@a.co',
    'ann lee@a.co',
    'ann@a.c',
    'a@b@c.co',
    undefined,
  ];
  expect(emails.filter(form.validateEmail)).toEqual(emails);
  expect(noEmails.filter(form.validateEmail)).toEqual([]);

  const passwords = ['Abcdef1!', 'aB3$_%^&*()'];
  const noPasswords = [
    'Abcde1!',
    'abcdefg1!',
    'ABCDEFG1!',
    'Abcdefgh!',
    'Abcdefg1',
    'Abcdef1! ',
    'Abcdef1!é',
  ];
  expect(passwords.filter(form.validatePassword)).toEqual(passwords);
  expect(noPasswords.filter(form.validatePassword)).toEqual([]);
});
