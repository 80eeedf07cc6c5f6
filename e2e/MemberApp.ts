import { expect, type Locator, type Page, type Route } from '@playwright/test';
import { jwtDecode } from 'jwt-decode';
import config from '../app.config';
import { PASSWORD } from '../backend/members';
import type { BackEnds, TokenLifetime } from './BackEnds';

export type Phone = 'ios' | 'android';
export type Biometry = 'none' | 'FaceID' | 'Fingerprint';

/** The tabs' accessibility labels in Spanish. The English ones also contain the position, such as "1 of 4". */
const tabs = {
  Today: 'Pestaña Today (Hoy)',
  Verdalo: 'Pestaña Verdalo',
  Auralis: 'Pestaña Orders (Órdenes)',
  Profile: 'Pestaña Account (Cuenta)',
};

/** The card of a new screen visibly starts to slide in only after this many frames. */
const FRAMES_UNTIL_TRANSITION = 4;

/**
 * Runs in the page. Resolves once the element has stood still for more than `framesToMove` frames of the fake clock,
 * which drives the app. The browser's own frames don't count: on a busy computer, it paints several between two of the
 * clock's, and the card would seem to stand still.
 */
function comeToRest(element: Element, framesToMove: number) {
  // React schedules its work by a `MessageChannel` too, so it can render between two measurements.
  const task = new MessageChannel();
  return new Promise<void>((resolve) => {
    let place = '';
    let framesAtRest = 0;
    const look = () => {
      const { x, y } = element.getBoundingClientRect();
      framesAtRest = place === `${x} ${y}` ? framesAtRest + 1 : 0;
      place = `${x} ${y}`;
      if (framesAtRest > framesToMove) resolve();
      else task.port2.postMessage('look again');
    };
    task.port1.onmessage = () => requestAnimationFrame(look);
    look();
  });
}

/** The app in a browser that simulates an iPhone or an Android phone. */
export class MemberApp {
  constructor(
    readonly page: Page,
    private readonly backEnds: BackEnds,
    private readonly phone: Phone,
    private readonly biometry: Biometry,
  ) {}

  open(): Promise<unknown> {
    return this.page.goto(`/?os=${this.phone}&biometry=${this.biometry}`);
  }

  /** The visible elements with this test ID. On Android, some have it as their accessibility label. */
  element(id: string): Locator {
    const named = this.page.getByTestId(id).or(this.page.getByLabel(id, { exact: true }));
    // The screens below the open one stay in the page.
    return named.filter({ visible: true });
  }

  button(name: string | RegExp): Locator {
    return this.page.getByRole('button', { name, exact: true });
  }

  heading(name: string | RegExp): Locator {
    return this.page.getByRole('heading', { name, exact: true });
  }

  text(text: string | RegExp): Locator {
    return this.page.getByText(text, { exact: true }).filter({ visible: true });
  }

  /**
   * Presses a button, given by its name, or any other element, once its screen has come to rest. Skips 600 ms first:
   * for that long after a press, the app's single-tap lock may ignore the next one.
   */
  async press(target: string | RegExp | Locator) {
    await this.page.clock.fastForward(600);
    const isName = typeof target === 'string' || target instanceof RegExp;
    const element = isName ? this.button(target) : target;
    await this.rest(element);
    await element.click();
  }

  /** Waits until the element stands still, with the screen on which it lies. */
  rest(element: Locator): Promise<void> {
    return element.evaluate(comeToRest, FRAMES_UNTIL_TRANSITION);
  }

  /** Where the element lies once it stands still. */
  async boxOf(element: Locator) {
    await this.rest(element);
    const box = await element.boundingBox();
    if (!box) throw new Error(`${element} is not drawn.`);
    return box;
  }

  /** Opens a sheet with one field, fills that in and sends it. */
  async fillSheet(opener: string | RegExp, title: string, text: string, action = 'Save') {
    await this.press(opener);
    const field = this.page.getByRole('textbox', { name: title });
    await field.fill(text);
    await this.press(action);
    await field.waitFor({ state: 'hidden' });
  }

  /** Turns the picker wheel whose selected row has this title by `rows`; upwards, if they are negative. */
  async turnWheel(title: string, rows: number) {
    const wheel = this.page
      .getByRole('slider')
      .and(this.page.locator(`[aria-valuetext="${title}"]`));
    await wheel.focus();
    for (let row = 0; row < Math.abs(rows); row++) {
      await this.page.keyboard.press(rows > 0 ? 'ArrowDown' : 'ArrowUp');
    }
  }

  /** Chooses a day in the calendar of the open form: "Thursday, March 5, 2026". */
  async pickDate(day: string) {
    await this.press(this.element('date-value'));
    await this.page.getByRole('option', { name: day }).click();
    await this.press('Confirm');
    // Wait until the calendar is gone: as it closes, it returns the focus.
    await this.button('Confirm').waitFor({ state: 'hidden' });
  }

  /** Pulls the open screen down by this element, far enough to refresh it. */
  async pull(element: Locator) {
    const { mouse } = this.page;
    await this.rest(element);
    await element.hover();
    await mouse.down();
    await mouse.move(195, 500, { steps: 4 });
    await mouse.up();
  }

  /** Turns the mouse wheel over the list, or over a row of it, until the target is in view. */
  async scrollTo(target: Locator, list: Locator) {
    await list.hover();
    await expect(async () => {
      await this.page.mouse.wheel(0, 600);
      await expect(target).toBeInViewport({ timeout: 200 });
    }).toPass({ intervals: [0] });
  }

  /** Presses a button in a prompt of the phone itself, such as the one for Face ID. */
  answerPhone(name: string) {
    const question = this.page.getByRole('alertdialog');
    return question.getByRole('button', { name, exact: true }).click();
  }

  /** The app's message that a request has failed. */
  get failure(): Locator {
    return this.page.getByRole('dialog').filter({ hasText: /please try again/i });
  }

  /** Waits for the failure message, and closes it. */
  async closeFailure() {
    await this.press(this.failure.getByRole('button', { name: 'Close' }));
    await this.failure.waitFor({ state: 'hidden' });
  }

  /** The button of a tab, in either language. */
  tab(name: keyof typeof tabs): Locator {
    const place = Object.keys(tabs).indexOf(name) + 1;
    return this.element(`${name}, tab, ${place} of 4`).or(this.element(tabs[name]));
  }

  openTab(name: keyof typeof tabs) {
    return this.press(this.tab(name));
  }

  /** Opens a row of the Account tab, such as "profile-shipping". */
  async openFromAccount(row: string) {
    await this.openTab('Profile');
    await this.press(this.element(row));
  }

  /** Opens an order from the list of the newest ones. */
  async openOrder(orderNumber: string) {
    await this.openTab('Auralis');
    await this.press(new RegExp(orderNumber));
  }

  /** Sets the language that the member has chosen for the account. The app reads it when it is next opened. */
  preferLanguage(language: 'en' | 'es'): Promise<unknown> {
    const body = { language: language.toUpperCase() };
    return this.backEnds.fail('GET user/preferences', { status: 200, body });
  }

  /**
   * Holds back the next matching request, such as "POST weight-logs". Resolves once the app has sent it, with a route
   * whose `fallback()` lets the request go on, and whose `abort()` loses it.
   */
  hold(match: string): Promise<Route> {
    const [method, pathPart = ''] = match.split(' ');
    let isHeld = false;
    return new Promise((resolve) =>
      this.page.route(
        ({ pathname }) => !isHeld && pathname.includes(pathPart),
        (route) => {
          if (route.request().method() !== method) return route.fallback();
          isHeld = true;
          resolve(route);
        },
      ),
    );
  }

  /** Lets a held request go on, waits for its response, and gives the app time to process that. */
  async answerLate(held: Route) {
    await held.fallback();
    await (await held.request().response())?.finished();
    await this.page.clock.runFor(500);
  }

  /** Opens the app and signs in, as a member does. */
  async signIn(email = 'ana@example.com', password = PASSWORD) {
    await this.open();
    await this.fillLogin(email, password);
  }

  /** Fills in the login form that shows, and sends it. */
  async fillLogin(email = 'ana@example.com', password = PASSWORD) {
    await this.element('login-email-input').fill(email);
    await this.element('login-password-input').fill(password);
    await this.element('login-sign-in-button').click();
  }

  /** Opens Today from My Journey. */
  openToday() {
    return this.press('Today, tab, 1 of 2');
  }

  /** Opens My Journey from Today, in either language. */
  openMyJourney() {
    return this.press(/^(My journey|Mi trayecto), tab/);
  }

  async signOut() {
    // Right after a sign-in, the old login form is still sliding away. The last line of this method would take it for
    // the new one.
    await this.element('login-email-input').waitFor({ state: 'hidden' });
    await this.openTab('Profile');
    const button = this.element('profile-logout');
    // A press during which the list still scrolls counts as a swipe.
    await button.scrollIntoViewIfNeeded();
    await this.press(button);
    await this.element('login-email-input').waitFor();
  }

  /**
   * Keeps the app from opening browser tabs: other websites aren't ours to test. `handedTo` still lists their URLs.
   * Call this before the app is opened.
   */
  keepPagesClosed() {
    return this.page.addInitScript('window.open = () => null');
  }

  /** What the app has passed to a service of the phone so far, such as the URLs for "links". */
  handedTo(service: 'links' | 'printing'): Promise<string[]> {
    return this.page.evaluate(`recordedSdkCalls('${service}').flatMap(({ values }) => values)`);
  }

  /** The keys in the phone's storage that contain this text. */
  stored(namePart: string): Promise<string[]> {
    return this.page.evaluate(
      (part) => Object.keys(window.localStorage).filter((key) => key.includes(part)),
      namePart,
    );
  }

  /** Opens the app on a phone that holds the member's tokens from an earlier run. */
  async openSignedIn(email = 'ana@example.com', lifetime: TokenLifetime = {}) {
    const tokens = await this.backEnds.tokens(email, lifetime);
    const expiresAt = Number(jwtDecode(tokens.oktaToken).exp) * 1000;
    const stored = {
      'secure/KELVORA::LOGGED_IN': JSON.stringify({ ...tokens, expiresAt }),
      // The app drops the tokens of another version.
      'storage/appVersion': `${config.version}.${config.ios?.buildNumber}`,
    };
    // The storage belongs to the origin, so open one of its pages that doesn't start the app.
    await this.page.goto('/no-app.txt');
    await this.page.evaluate((entries) => {
      for (const [key, value] of Object.entries(entries)) window.localStorage.setItem(key, value);
    }, stored);
    await this.open();
  }

  /** Lets time go by for the app and for the back ends. Timers that come due run once. */
  async passTime(ms: number) {
    const now = await this.page.evaluate(() => Date.now());
    await this.backEnds.setClock(new Date(now + ms));
    await this.page.clock.fastForward(ms);
  }
}
