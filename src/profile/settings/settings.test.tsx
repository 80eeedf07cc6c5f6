/*
 * Checks which optional rows the settings show, and how the language sheet deals with answers and
 * failures of the server. Both parts render real screens over a fake member's store. The sheet's
 * tests also run the language saga on prepared answers, then compare the mark, the texts, the
 * dates and the analytics event.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { ana, fakeMember } from '@/app/member/fakeMember';
import { listenForSelectLanguage } from '@/app/member/language/sagas';
import { FETCH_REMOTE_CONFIG } from '@/app/member/remoteConfig/actions';
import type { RemoteConfigRecord } from '@/app/member/remoteConfig/record';
import { SET_BIOMETRICS_STATUS } from '@/app/session/keychain/actions';
import { settingsReducer } from '@/app/session/keychain/reducer';
import { UsageMode } from '@/app/session/keychain/UsageMode';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import { trackedEvents } from '@/core/telemetry/trackedEvents';
import { recordedSdkCalls } from '@/platform/sdkCallRecorder/sdkCallRecorder';
import { fakeClock, pass, press } from '@/ui/fakeClock';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { pageText } from '@/ui/renderedControls';
import { SelectLanguage } from './SelectLanguage';
import { Settings } from './Settings';

fakeClock();
// The language lives outside the store, once for the texts and once for the dates. Without this
// reset, a test that ends in Spanish would change the ones after it.
afterEach(async () => {
  timeProcessing.language = 'en';
  await act(() => i18nService.changeLanguage('en'));
});

/**
 * The filter below keeps this order, so `rows` in the table must follow it too.
 */
const optionalRows = ['Language', 'Notifications', 'Security', 'Integrations'];
const forCoaches = { showNotifications: true, showNotificationsForCoachOnly: true };

// A case names only what differs from `ana` with no flags and no biometrics. The two cases with
// `forCoaches` differ in the user alone, which shows that the flags aren't enough.
test.each([
  { user: {}, rows: ['Language'] },
  { user: { marketCode: 'SG' as const }, rows: [] },
  { biometry: 'Iris' as const, rows: ['Language', 'Security'] },
  { flags: forCoaches, rows: ['Language'] },
  { flags: forCoaches, user: { isCoach: true }, rows: ['Language', 'Notifications'] },
  { flags: { showMealNotifications: true }, rows: ['Language'] },
  { flags: { showGoogleFit: true }, rows: ['Language'] },
  { flags: { showAppleHealth: true }, rows: ['Language', 'Integrations'] },
])('on an iPhone, %j', ({ user, flags, biometry, rows }) => {
  const { store } = fakeMember({
    user: { ...ana, ...user },
    slices: { settings: settingsReducer },
  });
  if (flags) store.dispatch(FETCH_REMOTE_CONFIG.COMPLETED(flags as RemoteConfigRecord));
  const type = biometry ?? null;
  // The mode is `DISABLED` in all cases, so the Security row can only come from the type.
  store.dispatch(SET_BIOMETRICS_STATUS.COMPLETED({ mode: UsageMode.DISABLED, type }));
  renderScreens({ Settings }, store);
  expect(optionalRows.filter((row) => screen.queryByText(row))).toEqual(rows);
});

/**
 * Shows one translated text and one formatted date, so that a change reaching only one of them is
 * noticed: "Hoy marzo" and "Today March" are right, a mixture is not.
 */
function Today() {
  const { t } = i18nService.useTranslation();
  return `${t('tabs.labels.today')} ${timeProcessing.format('2026-03-12', 'MMMM')}`;
}

describe('the language sheet', () => {
  const stored = (language: string) => ({ data: { language } });
  const down = { status: 503 };
  // Also fails when no row or more than one is checked, as `getByRole` wants exactly one match.
  const chosen = () => screen.getByRole('radio', { checked: true }).textContent;

  // Starts on `Today` and opens the sheet from there, so that the text of `Today` is on the page
  // too.
  function open(options: Parameters<typeof fakeMember>[0]) {
    const { store } = fakeMember({ sagas: [listenForSelectLanguage], ...options });
    const navigation = renderScreens({ Today, 'Select Language': SelectLanguage }, store);
    act(() => navigation.navigate('Select Language'));
  }

  // `put` answers the change and `read` the request for the stored language. The read matters when
  // the change fails: if it returns "ES", the change did get through and Spanish stays; if it
  // fails as well, the app goes back to English.
  test.each([
    { change: 'is accepted', put: stored('ES'), read: down, isSpanish: true },
    { change: 'is refused', put: down, read: stored('EN'), isSpanish: false },
    { change: 'is obeyed, but its answer lost', put: down, read: stored('ES'), isSpanish: true },
    { change: 'and the read both fail', put: down, read: down, isSpanish: false },
  ])('when a change $change, texts, dates and the mark agree', async ({ put, read, isSpanish }) => {
    open({ answers: { 'PUT user/preferences': put, 'GET user/preferences': read } });
    fireEvent.click(screen.getByText('Español'));
    // No time has passed yet, so this is the mark for the requested language, before an answer.
    expect(chosen()).toContain('Español');

    await pass();
    expect(chosen()).toContain(isSpanish ? 'Español' : 'English');
    expect(pageText()).toContain(isSpanish ? 'Hoy marzo' : 'Today March');
    // The event goes out on closing, so it carries the final language: English after a refused
    // change.
    await press(screen.getByTestId('close-button'));
    await pass();
    expect(trackedEvents()).toMatchObject([
      [
        'user_preference',
        {
          preference_type: 'language',
          original_value: 'English',
          set_value: isSpanish ? 'Spanish' : 'English',
        },
      ],
    ]);
  });

  // The two links to the terms have no address without a market, so of the presses only one may
  // reach the SDK.
  test('without a market, only the link to the shop leads anywhere', () => {
    jest.spyOn(window, 'open').mockImplementation();
    open({ user: { ...ana, marketCode: undefined } });
    for (const link of screen.getAllByRole('link')) fireEvent.click(link);
    expect(recordedSdkCalls('links')).toHaveLength(1);
  });
});
