import type { Locator, Page } from '@playwright/test';
import { jwtDecode } from 'jwt-decode';
import config from '../app.config';
import { PASSWORD } from '../backend/members';
import type { BackEnds } from './BackEnds';

export type Phone = 'ios' | 'android';

/** The app in a browser that stands for one of the two phones. */
export class MemberApp {
  constructor(
    readonly page: Page,
    private readonly backEnds: BackEnds,
    private readonly phone: Phone,
  ) {}

  open(): Promise<unknown> {
    return this.page.goto(`/?os=${this.phone}`);
  }

  /** An element by its test identifier, which some have as their label on Android. */
  element(id: string): Locator {
    return this.page.getByTestId(id).or(this.page.getByLabel(id, { exact: true }));
  }

  /** Opens the app and fills in the login form, as a member does. */
  async signIn(email = 'ana@example.com', password = PASSWORD) {
    await this.open();
    // By their place: on Android these labels are words, in the member's language.
    const form = this.page.locator('form');
    await form.locator('input').first().fill(email);
    await form.locator('input').last().fill(password);
    await form.getByRole('button').last().click();
  }

  /** Opens the app on a phone that holds the member's tokens from an earlier run. */
  async openSignedIn(
    email = 'ana@example.com',
    lifetime: { expiresInSeconds?: number; refreshable?: boolean } = {},
  ) {
    const tokens = await this.backEnds.tokens(email, lifetime);
    const expiresAt = Number(jwtDecode(tokens.oktaToken).exp) * 1000;
    const stored = {
      'storage/KELVORA::LOGGED_IN': JSON.stringify({ ...tokens, expiresAt }),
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
