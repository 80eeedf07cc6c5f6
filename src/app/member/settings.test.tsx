/*
 * Exercises the units and language settings from dispatched action or saga to the request body,
 * the store and what the hooks show. Each scenario builds a member with fakeMember, which takes
 * the sagas to run and the answers to give, and hands back the store and the recorded requests or
 * banners. The language tests also check two objects outside the store, i18nService for texts and
 * timeProcessing for dates, which outlive a single test and have to be reset.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { EDIT_USER_PREFERENCES } from '@/app/member/language/actions';
import { getUserPreferencesSaga, listenForSelectLanguage } from '@/app/member/language/sagas';
import { getRequestedLanguage } from '@/app/member/language/selectors';
import { FETCH_CURRENT_USER } from '@/app/member/profile/actions';
import { EDIT_UNITS_SETTINGS } from '@/app/member/units/actions';
import { useSettingsMeasurementsList, useTrackerMeasurements } from '@/app/member/units/hooks';
import { getUserIsImperialByRegion } from '@/app/member/units/measurements';
import { listenForUnitsSettings } from '@/app/member/units/sagas';
import {
  getLengthUnit,
  getUnitsOfMeasurement,
  getVolumeUnit,
  getWeightUnit,
} from '@/app/member/units/selectors';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { ERROR_NETWORK } from '@/core/http/errors';
import { i18nService } from '@/core/i18n/i18nService';
import { inApp } from '@/ui/renderWithProviders';
import { ana, fakeMember } from './fakeMember';

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
});

// Both objects are shared by the tests of this file: without the reset, a test that ends in
// Spanish would hand Spanish dates and texts to the next one.
afterEach(async () => {
  timeProcessing.language = 'en';
  await i18nService.changeLanguage('en');
});

/**
 * Serves as the body of a successful change. The outer data in the answer below is the response
 * body, the inner one the envelope around these fields.
 */
const metric = { is_imperial: false, meal_notifications_enabled: false };

// The same request for metric is sent in both cases. If it fails, the units read as imperial in
// the selectors and in both hooks. The tracker writes "mL" where the settings list and the volume
// selector write "ml".
test.each([
  {
    answer: { data: { data: metric } },
    units: ['metric', 'kg', 'ml', 'cm'],
    list: 'kg / ml / cm',
    tracker: { weightUnit: 'kg', heightUnit: 'cm', waterUnit: 'mL' },
  },
  {
    answer: { status: 500 },
    units: ['imperial', 'lbs', 'oz', 'ft'],
    list: 'lbs / oz / ft',
    tracker: { weightUnit: 'lbs', heightUnit: 'ft', waterUnit: 'oz' },
  },
])('a change to metric answered $answer', async ({ answer, units, list, tracker }) => {
  const { store, requests } = fakeMember({
    sagas: [listenForUnitsSettings],
    answers: { 'PATCH user/': answer },
  });
  // Merges the results of both hooks into one object, so that a single wait covers the settings
  // list and the tracker's units.
  const shown = renderHook(
    () => ({ ...useSettingsMeasurementsList(), ...useTrackerMeasurements() }),
    { wrapper: inApp(store) },
  );
  act(() => {
    store.dispatch(EDIT_UNITS_SETTINGS.TRIGGER(false));
  });
  await waitFor(() => expect(shown.result.current).toEqual({ measurementsList: list, ...tracker }));
  expect(requests[0]?.body).toEqual({ is_imperial: false });
  const read = [getUnitsOfMeasurement, getWeightUnit, getVolumeUnit, getLengthUnit];
  expect(read.map((select) => select(store.getState()))).toEqual(units);
});

// No user at all counts as imperial, but a user without a market code counts as metric.
test.each([
  [undefined, true],
  [{ marketCode: 'US' as const }, true],
  [{ marketCode: 'SG' as const }, false],
  [{}, false],
])('a new profile of %j starts imperial: %s', (user, isImperial) => {
  expect(getUserIsImperialByRegion(user)).toBe(isImperial);
});

/** Returns the languages of the texts, of dates and in the store. */
function languages(store: ReturnType<typeof fakeMember>['store']) {
  const { language } = store.getState().selectLanguage;
  return [i18nService.getCurrentLanguage(), timeProcessing.language, language];
}

/**
 * Switching to English sets dates to "en-ca", while texts and the store have plain "en".
 */
const english = ['en', 'en-ca', 'en'];

// A language from the back end is stored as it was sent, in capitals, but "ES_US" is reduced to
// "ES". A language that isn't offered, such as "ZH", ends in English. A failure leaves texts and
// dates as they were and shows a banner, also when the error code comes inside an otherwise
// successful response.
test.each([
  { inUse: 'en', answer: { data: { language: 'ES' } }, after: ['es', 'es', 'ES'], banners: [] },
  // This member never chose: the language in use is that of the last member on this phone.
  { inUse: 'es', answer: { data: {} }, after: english, banners: [] },
  { inUse: 'es', answer: { data: { language: 'ZH' } }, after: english, banners: [] },
  { inUse: 'en', answer: { data: { language: 'ES_US' } }, after: ['es', 'es', 'ES'], banners: [] },
  { inUse: 'es', answer: { status: 500 }, after: ['es', 'es', 'en'], banners: [ERROR_NETWORK] },
  {
    inUse: 'es',
    answer: { data: { errorCode: 500 } },
    after: ['es', 'es', 'en'],
    banners: [ERROR_NETWORK],
  },
])('a sign-in whose preferences are $answer', async (example) => {
  const { inUse, answer, after, banners: expected } = example;
  timeProcessing.language = inUse;
  await i18nService.changeLanguage(inUse);
  const { store, run, banners } = fakeMember({ answers: { 'GET user/preferences': answer } });
  // Runs the saga to its end, so the expectations below need no waiting.
  await run(getUserPreferencesSaga).toPromise();
  expect(languages(store)).toEqual(after);
  expect(banners).toEqual(expected);
});

// An accepted choice stays in the store as dispatched, "es". After a refused one the preferences
// are read again: with none stored the member gets English, with "ES" stored the capitals show
// that the value came from the back end. A member without a market code is sent as "US".
test.each([
  { marketCode: 'SG' as const, market: 'SG', answer: { data: {} }, after: ['es', 'es', 'es'] },
  { marketCode: undefined, market: 'US', answer: { status: 500 }, after: english },
  {
    marketCode: 'US' as const,
    market: 'US',
    answer: { status: 500 },
    stored: { data: { language: 'ES' } },
    after: ['es', 'es', 'ES'],
  },
])('choosing Spanish, answered $answer (%#)', async (example) => {
  const { marketCode, market, answer, stored = { data: {} }, after } = example;
  const { store, requests, banners } = fakeMember({
    sagas: [listenForSelectLanguage],
    answers: { 'PUT user/preferences': answer, 'GET user/preferences': stored },
  });
  // The profile has to be in the store before the choice, because the request takes its market
  // from there.
  store.dispatch(FETCH_CURRENT_USER.COMPLETED({ ...ana, marketCode }));
  store.dispatch(EDIT_USER_PREFERENCES.TRIGGER('es'));
  await waitFor(() => {
    expect(languages(store)).toEqual(after);
    expect(banners.includes(ERROR_NETWORK)).toBe('status' in answer);
  });
  expect(requests[0]?.body).toEqual({
    customerId: '7',
    language: 'ES',
    market,
    lastModifiedTimestamp: expect.stringMatching(/^\d{4}-\d\d-\d\dT[\d:]{8}\.\d{3}Z$/),
  });
});

test('a second choice of language is sent after the first, and stays the chosen one', async () => {
  // Holds one function for each PUT that has arrived. A request stays unanswered until its
  // function is called.
  const accept: (() => void)[] = [];
  const { store, requests } = fakeMember({
    sagas: [listenForSelectLanguage],
    answers: {
      'PUT user/preferences': () =>
        new Promise((answer) => accept.push(() => answer({ data: {} }))),
    },
  });
  store.dispatch(EDIT_USER_PREFERENCES.TRIGGER('es'));
  store.dispatch(EDIT_USER_PREFERENCES.TRIGGER('en'));
  // In the first round exactly one PUT is waiting although two choices were made; the second is
  // sent once the first is answered. The requested language is already "en" in both rounds, so the
  // answer to "es" can't bring Spanish back.
  for (const sent of [1, 2]) {
    await waitFor(() => expect(accept).toHaveLength(sent));
    expect(getRequestedLanguage(store.getState())).toBe('en');
    accept.at(-1)?.();
  }
  await waitFor(() => expect(getRequestedLanguage(store.getState())).toBeUndefined());
  expect(requests).toMatchObject([{ body: { language: 'ES' } }, { body: { language: 'EN' } }]);
  expect(languages(store)).toEqual(english);
});
