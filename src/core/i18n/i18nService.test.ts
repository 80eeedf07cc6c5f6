import { act, cleanup, render } from '@testing-library/react';
import { Component, createElement, useMemo } from 'react';
import { i18nService, type Translation } from './i18nService';

const { t, tDynamic, changeLanguage, getCurrentLanguage, getHeaderRequestLanguage } = i18nService;

beforeEach(() => changeLanguage('en'));
afterEach(() => {
  cleanup();
});

test.each([
  { phone: ['fr-FR', 'es-MX', 'en-US'], language: 'es' },
  { phone: ['en-SG', 'es-ES'], language: 'en' },
  { phone: ['de-DE'], language: 'en' },
  { phone: [], language: 'en' },
])('a phone that prefers $phone shows the app in $language', async ({ phone, language }) => {
  await changeLanguage('es');
  jest.spyOn(navigator, 'languages', 'get').mockReturnValue(phone);
  await changeLanguage();
  expect(getCurrentLanguage()).toBe(language);
});

test.each([
  { count: 1, en: '1 item', es: '1 artículo' },
  { count: -1, en: '-1 item', es: '-1 artículo' },
  { count: 0, en: '0 items', es: '0 artículos' },
  { count: 1.5, en: '1.5 items', es: '1.5 artículos' },
  { count: 1_000_000, en: '1000000 items', es: '1000000 artículos' },
  { count: '1', en: '1 item', es: '1 artículo' },
  { count: '2,000', en: '2,000 item', es: '2,000 artículo' },
])('a count of $count', async ({ count, en, es }) => {
  expect(t('orders.itemQty', { count })).toBe(en);
  await changeLanguage('es');
  expect(t('orders.itemQty', { count })).toBe(es);
});

test.each([
  {
    values: { text: 'O’Hara & <b>$t(common.save)</b>' },
    text: 'O’Hara & <b>$t(common.save)</b> is required',
  },
  { values: { text: ['a', 'b'] }, text: 'a,b is required' },
  { values: { text: null }, text: ' is required' },
  { values: undefined, text: ' is required' },
])('a placeholder takes its value as it is: $values', ({ values, text }) => {
  expect(t('validationErrors.textIsRequired', values)).toBe(text);
});

test('a text that the language lacks shows in English, one that nobody has shows its key', async () => {
  await changeLanguage('es');
  expect(t('common.save')).toBe('Guardar');
  expect(t('common.clear')).toBe('Clear');
  expect(tDynamic('orderDetails.orderStatusName', 'in process')).not.toContain('orderStatusName');
  expect(tDynamic('country.name', 'ns: Mr. X')).toBe('country.name.ns: Mr. X');
  expect(tDynamic('country.name', '')).toBe('country.name.');
});

test.each([
  { code: 'en', header: 'en-us', save: 'Save' },
  { code: 'es', header: 'es-es', save: 'Guardar' },
  { code: 'fr', header: 'es-es', save: 'Save' },
])('the language "$code" is in force at once', ({ code, header, save }) => {
  changeLanguage(code);
  expect([getCurrentLanguage(), getHeaderRequestLanguage(), t('common.save')]).toEqual([
    code,
    header,
    save,
  ]);
});

function Remembering() {
  const { t, i18n } = i18nService.useTranslation();
  return useMemo(() => `${i18n.language} ${t('common.save')} `, [t, i18n]);
}

class Closing extends Component<Pick<Translation, 't'> & { mark: string }> {
  override render() {
    return this.props.t('common.close') + this.props.mark;
  }
}
const TranslatedClosing = i18nService.withTranslation(Closing);

test('components of both kinds follow the language', () => {
  const { container } = render([
    createElement(Remembering, { key: 1 }),
    createElement(TranslatedClosing, { key: 2, mark: '!' }),
  ]);
  expect(container.textContent).toBe('en Save Close!');
  act(() => {
    changeLanguage('es');
  });
  expect(container.textContent).toBe('es Guardar Cerrar!');
});
