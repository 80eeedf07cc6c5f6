/*
 * Drives the login screen as a member would, by typing, pressing Enter and tapping, and checks
 * what is shown, spoken, requested and dispatched. `open` builds the app with chosen server
 * answers and running listeners, so an action in a test goes through the sagas and the store back
 * to the screen. Small helpers find the fields and the pop-up, and build the server's refusals.
 * Tables cover the sign-in outcomes, the reset answers and the privacy policy choices; the last
 * one calls the validators directly, without rendering.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { CountryCodeModal } from '@/app/session/CountryCodeModal';
import { fakeApp, signInPage } from '@/app/session/fakeApp';
import { listenForReset, listenForResetToast } from '@/app/session/passwordReset/sagas';
import { listenForLogin } from '@/app/session/signIn/sagas';
import { constants } from '@/core/configuration/constants';
import { ERROR_UNFOUND_LOGIN } from '@/core/http/errors';
import { pendingAnswer } from '@/core/http/fakeServer';
import type { Answers } from '@/core/store/fakeStore';
import { announcements } from '@/platform/announcements/announcements';
import { recordedSdkCalls } from '@/platform/sdkCallRecorder/sdkCallRecorder';
import { renderScreens } from '@/ui/navigation/renderScreens';
import { endAnimations } from '@/ui/renderWithProviders';
import { LoginScreen } from './LoginScreen';
import { validateEmail, validateResetPasswordEmail, validateString } from './validators';

// Keeps messages that the code logs on expected failures out of the test output.
beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(console, 'log').mockImplementation();
});

/**
 * The three listeners have to run, or the triggers for signing in, resetting and showing the toast
 * would have no effect beyond the reducers. The country code modal is registered because the
 * privacy policy link leads to it.
 */
function open(answers: Answers = {}) {
  const sagas = [listenForLogin, listenForReset, listenForResetToast];
  const app = fakeApp({ route: 'Login', answers, sagas });
  const screens = { Login: LoginScreen, 'Country Code Modal': CountryCodeModal };
  const navigation = renderScreens(screens, app.store);
  return { ...app, navigation };
}

/**
 * Replaces the whole text of the field in one change event, rather than adding to it key by key.
 */
const type = (element: HTMLElement, text: string) =>
  fireEvent.change(element, { target: { value: text } });
const pressEnter = (element: HTMLElement) => fireEvent.keyDown(element, { key: 'Enter' });
const password = () => screen.getByLabelText('Password field-required');
const closePopUp = () => fireEvent.click(screen.getByLabelText('Close Pop-up'));

/**
 * Ends the running animations first, so that a pop-up on its way out doesn't count as open. Gives
 * undefined when there is no title, which is what the tests expect of a closed pop-up.
 */
function popUpTitle() {
  endAnimations(screen.queryByTestId('auth-modal'));
  return screen.queryByTestId('auth-modal-title')?.textContent;
}

const refusal = (errorMessage: string) => ({ status: 401, data: { errorMessage } });
/**
 * This denial carries no error status: it is a sign-in page whose hidden fields hold the error.
 * `refusal` above fails with a 401 instead.
 */
const noAccess = (error_description: string) => ({
  data: signInPage({ state: 's', error: 'access_denied', error_description }),
});

// `popUp` is the title expected, or undefined for none, and `isMarked` tells whether the form
// shows the unfound-login error. The two are independent: a locked account gives both, a lost
// connection neither. A bare 403 marks nothing, while a 403 with `errorDetails` does.
test.each([
  {
    outcome: 'refused',
    answer: refusal('Authentication failed'),
    popUp: undefined,
    isMarked: true,
  },
  {
    outcome: 'locked',
    answer: refusal('LOCKED_OUT'),
    popUp: 'Your account is locked',
    isMarked: true,
  },
  {
    outcome: 'without access',
    answer: noAccess('User is not assigned to the client application.'),
    popUp: 'We couldn’t find your account',
    isMarked: false,
  },
  {
    outcome: 'without access in other words',
    answer: noAccess('Denied'),
    popUp: 'We couldn’t find your account',
    isMarked: true,
  },
  {
    outcome: 'without connection',
    answer: 'no connection' as const,
    popUp: undefined,
    isMarked: false,
  },
  ...[403, 429, 504].map((status) => ({
    outcome: `turned away with ${status}`,
    answer: { status },
    popUp: undefined,
    isMarked: false,
  })),
  {
    outcome: 'refused with another status',
    answer: { status: 403, data: { errorDetails: 'Wrong password' } },
    popUp: undefined,
    isMarked: true,
  },
])('a sign-in $outcome', async ({ answer, popUp, isMarked }) => {
  const spoken = jest.spyOn(announcements, 'announce').mockReturnValue();
  const { requested } = open({ 'POST /login/r1': answer });
  type(screen.getByLabelText('Email field-required'), 'Ana@example.com');
  // Enter with an empty password must send nothing: the list of requests checked below holds just
  // the later one.
  pressEnter(password());
  type(password(), ' Secret 1 ');
  pressEnter(password());
  const button = screen.getByTestId('login-sign-in-button');
  // The button loses its text while the request runs, so the return of "Login" tells that the
  // answer has been handled.
  expect(button.textContent).toBe('');

  await waitFor(() => expect(button.textContent).toBe('Login'));
  // The capital in the address and the spaces around the password must arrive as typed.
  expect(requested('POST /login/r1').map(({ body }) => body)).toEqual([
    { userName: 'Ana@example.com', password: ' Secret 1 ' },
  ]);
  expect(popUpTitle()).toBe(popUp);
  expect(screen.queryByText(ERROR_UNFOUND_LOGIN) !== null).toBe(isMarked);
  // The error is announced exactly once when it shows, and nothing is announced otherwise.
  expect(spoken.mock.calls).toEqual(isMarked ? [[ERROR_UNFOUND_LOGIN]] : []);

  if (!popUp) return;
  closePopUp();
  await waitFor(() => expect(popUpTitle()).toBeUndefined());
  // Closing the pop-up also removes the error from the form, as in the locked row, where both were
  // there.
  expect(screen.queryByText(ERROR_UNFOUND_LOGIN)).toBeNull();
});

test('an address that is left half typed is said to be wrong', () => {
  const spoken = jest.spyOn(announcements, 'announce').mockReturnValue();
  open();
  const email = screen.getByLabelText('Email field-required');
  email.focus();
  type(email, 'ana@example');
  // Moving the focus blurs the address field, and that is when its error appears. A direct
  // `focus()` call needs `act` so that the resulting updates are rendered before the next line.
  act(() => password().focus());
  screen.getByText('Incorrect Email');
  expect(spoken.mock.calls).toEqual([['Incorrect Email']]);
});

test('a refusal lies over the pop-up that the member has opened meanwhile', async () => {
  open({ 'POST /login/r1': refusal('LOCKED_OUT') });
  type(screen.getByLabelText('Email field-required'), 'ana@example.com');
  type(password(), 'secret');
  pressEnter(password());
  await waitFor(() => expect(popUpTitle()).toBe('Your account is locked'));
  closePopUp();
  await waitFor(() => expect(popUpTitle()).toBeUndefined());

  // The same refusal has to open its pop-up a second time, now with the reset form opened while
  // the answer is on its way. The refusal's title must come last in the document, after the one of
  // the reset form.
  pressEnter(password());
  fireEvent.click(screen.getByTestId('login-forgot-password-button'));
  const titles = () => screen.getAllByTestId('auth-modal-title').map((title) => title.textContent);
  await waitFor(() => expect(titles()).toEqual(['Forgot password?', 'Your account is locked']));
});

test.each([
  { answer: { status: 200 }, isSent: true },
  { answer: { status: 202 }, isSent: true },
  { answer: { status: 500 }, isSent: false },
])('a new password asked for twice and answered $answer.status', async ({ answer, isSent }) => {
  const { requested, store, passed } = open({ 'POST /user/forgotPassword': answer });
  // The second round proves that the first left nothing behind: the form opens empty and can send
  // again, and the counts of requests and toasts grow from 1 to 2.
  for (const times of [1, 2]) {
    fireEvent.click(screen.getByTestId('login-forgot-password-button'));
    const form = within(screen.getByTestId('auth-modal'));
    const field = form.getByTestId('login-email-input');
    field.focus();
    pressEnter(field);
    form.getByText('Please enter a valid email address');
    // Lets timers that are already due run first, so that a delayed loss of focus would be
    // noticed.
    await act(() => new Promise((resolve) => setTimeout(resolve)));
    expect(document.activeElement).toBe(field);
    type(field, 'ana@example.com');
    fireEvent.click(form.getByTestId('login-sign-in-button'));

    await waitFor(() => expect(popUpTitle()).toBeUndefined());
    expect(requested('POST /user/forgotPassword').map(({ body }) => body)).toEqual(
      Array(times).fill({ userId: 'ana@example.com' }),
    );
    const toasts = passed.filter((action) => action === '[Reset Toast] Completed');
    expect(toasts).toHaveLength(isSent ? times : 0);
    expect(screen.queryByText('Reset email sent') !== null).toBe(isSent);
    // The flag is already cleared here although the toast's text may still be on the screen: the
    // toast doesn't need the flag to stay visible.
    expect(store.getState().reset).toEqual({ isLoading: false, isShowToast: false });
  }
  const reports = JSON.stringify(recordedSdkCalls('tagManagement'));
  expect(reports).toContain('forgetpassword_submit');
  // The submission is tracked, but the member's address must not be part of what is reported.
  expect(reports).not.toContain('ana@example.com');
});

test('a new password is asked for once before the late answer, which leaves the next form alone', async () => {
  // Holds the answer back until `give` is called, so the test decides when it arrives.
  const slow = pendingAnswer();
  const { passed, requested } = open({ 'POST /user/forgotPassword': slow.answer });
  const openForm = () => {
    fireEvent.click(screen.getByTestId('login-forgot-password-button'));
    return within(screen.getByTestId('auth-modal'));
  };
  const form = openForm();
  const field = form.getByTestId('login-email-input');
  type(field, 'anna@example.com');
  // Two clicks and two presses of Enter make four attempts, and the first one blocks the others
  // while it is being sent.
  for (const _ of [1, 2]) {
    fireEvent.click(form.getByTestId('login-sign-in-button'));
    pressEnter(field);
  }
  expect(requested('POST /user/forgotPassword')).toHaveLength(1);
  closePopUp();
  await waitFor(() => expect(popUpTitle()).toBeUndefined());

  openForm();
  // The answer belongs to the first form, which has unmounted. It still triggers the toast, but
  // must not close the second form.
  slow.give({ status: 200 });
  await waitFor(() => expect(passed).toContain('[Reset Toast] Completed'));
  expect(popUpTitle()).toBe('Forgot password?');
});

// Without a choice, "Next" opens the policy for `us`; a chosen country changes the market in the
// address, and "Cancel" opens nothing.
test.each([
  { press: ['Next'], opened: ['us'] },
  { press: ['Singapore', 'Next'], opened: ['sg'] },
  { press: ['Hong Kong', 'Cancel'], opened: [] },
])('the privacy policy after two taps each on $press', async ({ press, opened }) => {
  const openWindow = jest.spyOn(window, 'open').mockReturnValue(null);
  const { navigation } = open();
  fireEvent.click(screen.getByTestId('login-privacy-policy'));
  for (const text of press) {
    const element = screen.getByText(text);
    fireEvent.click(element);
    fireEvent.click(element);
  }
  // Waits out the touch delay, so that a window opened late by the second tap would be counted
  // too.
  await act(() => new Promise((resolve) => setTimeout(resolve, constants.TOUCH_DELAY)));
  expect(navigation.getCurrentRoute()?.name).toBe('Login');
  expect(openWindow.mock.calls.map(([address]) => address)).toEqual(
    opened.map((market) => `http://localhost:8090/shop/${market}/en/privacy-policy`),
  );
});

/**
 * The sample has 15 characters, so `long(40)` puts 25 letters in front of it and just fits the
 * limit, while `long(41)` exceeds it by one.
 */
const long = (length: number) => 'ana@example.com'.padStart(length, 'a');
const tooLong = 'Should be less than 40 symbols';

// False means invalid without a message of its own. The password column checks just presence and
// length, so a half-typed address passes there.
test.each([
  ['', 'Required', 'Please enter a valid email address', 'Required'],
  [undefined, 'Required', 'Please enter a valid email address', 'Required'],
  [long(40), true, true, true],
  [long(41), tooLong, tooLong, tooLong],
  [' Ana.Lee@Example.COM ', true, true, true],
  ['ana@example', false, false, true],
  ['ana lee@example.com', false, false, true],
  ['"ana lee"@example.com', true, true, true],
  ['ana@[10.0.0.999]', true, true, true],
])('%p as an address, a reset address and a password', (value, email, resetEmail, secret) => {
  expect([validateEmail(value), validateResetPasswordEmail(value), validateString(value)]).toEqual([
    email,
    resetEmail,
    secret,
  ]);
});
