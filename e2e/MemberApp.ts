import { expect, type Locator, type Page, type Route } from '@playwright/test';
import { jwtDecode } from 'jwt-decode';
import config from '../app.config';
import { PASSWORD } from '../backend/members';
import type { BackEnds, TokenLifetime } from './BackEnds';

export type Phone = 'ios' | 'android';
export type Biometry = 'none' | 'FaceID' | 'Fingerprint';

/** As they are spoken in Spanish. In English their place is spoken too. */
const tabs = {
  Today: 'Pestaña Today (Hoy)',
  Verdalo: 'Pestaña Verdalo',
  Auralis: 'Pestaña Orders (Órdenes)',
  Profile: 'Pestaña Account (Cuenta)',
};

/** So many frames pass before a card that was laid over the others is seen to slide in. */
const FRAMES_UNTIL_TRANSITION = 4;

/**
 * Runs in the page, and settles once the element has stood still for longer than that. It counts the frames of the
 * app's own clock: on a busy computer the browser draws several between two of them, and the card seems to rest.
 */
function comeToRest(element: Element, framesToMove: number) {
  // React works in tasks like this one, and gets its turn between two looks.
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

/** The app in a browser that stands for one of the two phones. */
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

  /** What shows under this test identifier, which some elements have as their label on Android. */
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
   * Presses a button, or what else is given, once its screen has come to rest, and after a moment's pause: the app
   * takes two quick taps for one.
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

  /** Turns the wheel that stands on this title by so many rows; upwards, if they are negative. */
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
    // As it goes it gives the focus back.
    await this.button('Confirm').waitFor({ state: 'hidden' });
  }

  /** Pulls the open screen down by this element, as far as reloads it. */
  async pull(element: Locator) {
    const { mouse } = this.page;
    await this.rest(element);
    await element.hover();
    await mouse.down();
    await mouse.move(195, 500, { steps: 4 });
    await mouse.up();
  }

  /** Turns the wheel over the list, or a row of it, until the member sees the target. */
  async scrollTo(target: Locator, list: Locator) {
    await list.hover();
    await expect(async () => {
      await this.page.mouse.wheel(0, 600);
      await expect(target).toBeInViewport({ timeout: 200 });
    }).toPass({ intervals: [0] });
  }

  /** Presses this answer to a question of the phone itself, such as that for a face. */
  answerPhone(name: string) {
    const question = this.page.getByRole('alertdialog');
    return question.getByRole('button', { name, exact: true }).click();
  }

  /** The app's word that a request has failed. */
  get failure(): Locator {
    return this.page.getByRole('dialog').filter({ hasText: /please try again/i });
  }

  /** Waits for it, and closes it. */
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

  /** Opens a row of the Account tab, "profile-shipping". */
  async openFromAccount(row: string) {
    await this.openTab('Profile');
    await this.press(this.element(row));
  }

  /** Opens an order from the list of the newest ones. */
  async openOrder(orderNumber: string) {
    await this.openTab('Auralis');
    await this.press(new RegExp(orderNumber));
  }

  /** The language that the member has chosen for the account; the app reads it when it is next opened. */
  preferLanguage(language: 'en' | 'es'): Promise<unknown> {
    const body = { language: language.toUpperCase() };
    return this.backEnds.fail('GET user/preferences', { status: 200, body });
  }

  /**
   * Holds the next such request, "POST weight-logs", on its way. Gives it once the app has sent it, to let it go on or
   * to lose it.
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

  /** Lets a held request go on, and the app deal with its answer. */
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

  /** From My Journey. */
  openToday() {
    return this.press('Today, tab, 1 of 2');
  }

  /** From Today, in either language. */
  openMyJourney() {
    return this.press(/^(My journey|Mi trayecto), tab/);
  }

  async signOut() {
    // Right after a sign-in the last form is still sliding away, and would pass for the next.
    await this.element('login-email-input').waitFor({ state: 'hidden' });
    await this.openTab('Profile');
    const button = this.element('profile-logout');
    // A press during which the list still scrolls counts as a swipe.
    await button.scrollIntoViewIfNeeded();
    await this.press(button);
    await this.element('login-email-input').waitFor();
  }

  /** Before the app is opened. The pages of others are not ours to try, and are then only recorded. */
  keepPagesClosed() {
    return this.page.addInitScript('window.open = () => null');
  }

  /** What the app has handed to a service of the phone so far: the addresses of "links", for instance. */
  handedTo(service: 'links' | 'printing'): Promise<string[]> {
    return this.page.evaluate(`recordedSdkCalls('${service}').flatMap(({ values }) => values)`);
  }

  /** What the phone keeps under names that contain this text. */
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
    // A page without the app, for the storage belongs to the address.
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
