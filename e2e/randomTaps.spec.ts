import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import type { MemberApp } from './MemberApp';
import { backEndsRoot } from './ports';
import { SeededRandom } from './SeededRandom';
import { surprises } from './surprises';

// A longer search: TAPS=5000 TAPS_SEED=7 npx playwright test randomTaps
const TAPS = Number(process.env.TAPS ?? 600);
const SEED = Number(process.env.TAPS_SEED ?? 1);

const runs = [
  { phone: 'ios', email: 'ana@example.com' },
  { phone: 'android', email: 'mei@example.com' },
  { phone: 'ios', email: 'new@example.com' },
  { phone: 'android', email: 'ana@example.com' },
] as const;

const TYPED = ['181.4', '72', '8', '1500', '0', '99999999', '.', '1,5', 'Felt good today', ' '];
const MINUTE = 60_000;

/** Errors in our own code, even if a `catch` or an error boundary has handled them. */
const SLIP = /\b(TypeError(?!: Failed to fetch)|ReferenceError|RangeError|Minified React error)\b/;
const NONSENSE =
  /\b(NaN|undefined|Invalid Date)\b|\[object Object\]|couldn't show this page|No pudimos mostrar/;

/** Returns what a finger could tap at this moment, and all visible text. */
function look(page: Page) {
  return page.evaluate(() => {
    const controls = document.querySelectorAll<HTMLElement>(
      'input, textarea, button, a, [tabindex="0"], [role="option"]',
    );
    const targets = Array.from(controls).flatMap((control) => {
      const { left, top, width, height } = control.getBoundingClientRect();
      const [x, y] = [left + width / 2, top + height / 2];
      const isCovered = !control.contains(document.elementFromPoint(x, y));
      if (isCovered || control.matches(':disabled, [aria-disabled=true]')) return [];
      const name = control.ariaLabel ?? control.dataset.testid ?? control.textContent.slice(0, 40);
      return [{ x, y, name, takesText: control.matches('textarea, input:not([type=checkbox])') }];
    });
    // biome-ignore lint/performance/useDomNodeTextContent: `innerText` has only visible texts, and breaks between them
    return { targets, text: document.body.innerText };
  });
}

type Target = Awaited<ReturnType<typeof look>>['targets'][number];

/** Picks the least tried of a few random controls, so that the taps get beyond the tabs and the days of a calendar. */
function chooser(chance: SeededRandom) {
  const tries = new Map<string, number>();
  const kind = ({ name }: Target) => name.replace(/^\S+, .*\d{4}.*/, 'a day').replace(/\d+/g, '');
  const triesOf = (name: string) => tries.get(name) ?? 0;
  return (targets: Target[]) => {
    const kinds = [...new Set(targets.map(kind))];
    const few = [1, 2, 3].flatMap(() => chance.pick(kinds) ?? []);
    const [chosen = ''] = few.sort((one, other) => triesOf(one) - triesOf(other));
    tries.set(chosen, triesOf(chosen) + 1);
    return chance.pick(targets.filter((target) => kind(target) === chosen));
  };
}

/** Does one random thing that a restless member might do. Returns a description of it. */
async function act(app: MemberApp, chance: SeededRandom, target?: Target): Promise<string> {
  const { page } = app;
  if (chance.oneIn(150)) {
    await app.passTime(8 * 60 * MINUTE);
    return 'eight hours pass';
  }
  if (chance.oneIn(25)) {
    await page.keyboard.press('Escape');
    return 'escape';
  }
  if (!target || chance.oneIn(8)) {
    await page.mouse.move(195, 500);
    await page.mouse.wheel(0, chance.oneIn(3) ? -900 : 450);
    return 'scroll';
  }
  await page.mouse.click(target.x, target.y, { clickCount: chance.oneIn(8) ? 2 : 1 });
  if (!target.takesText) return `tap on "${target.name}"`;
  const text = chance.pick(TYPED) ?? '';
  await page.keyboard.press('ControlOrMeta+A');
  await page.keyboard.type(text);
  return `"${text}" into "${target.name}"`;
}

// The story says what happened; a trace of thousands of taps would fill the disk.
test.use({ trace: 'off' });
// No retries: what the taps find is a fault, even if the next run misses it.
test.describe.configure({ retries: 0 });

for (const [index, { phone, email }] of runs.entries()) {
  test.describe(() => {
    test.use({ phone });

    test(`random taps and surprising answers break nothing for ${email} on ${phone}`, async ({
      app,
      backEnds,
      page,
    }, testInfo) => {
      test.setTimeout(MINUTE + TAPS * 500);
      const seed = SEED * runs.length + index;
      const [finger, network] = [new SeededRandom(seed), new SeededRandom(seed + 1000)];
      const choose = chooser(finger);
      const story: string[] = [];
      const faults: string[] = [];

      await app.keepPagesClosed();
      page.on('pageerror', (error) => faults.push(error.stack ?? error.message));
      page.on('console', (line) => SLIP.test(line.text()) && faults.push(line.text()));
      await page.route(`${backEndsRoot}/**`, async (route) => {
        const request = route.request();
        const [name, surprise] = network.pick(Object.entries(surprises)) ?? [];
        if (!surprise || !network.oneIn(5)) return route.fallback();
        story.push(`  ${name} for ${request.method()} ${new URL(request.url()).pathname}`);
        const url = request.url().replace(backEndsRoot, backEnds.root);
        await surprise(route, url, network).catch((error) => {
          // The connection to the real back end broke. That is one more surprise, and not the app's fault.
          story.push(`  which failed: ${error}`);
          return route.abort();
        });
      });

      await app.openSignedIn(email);
      for (let tap = 0; tap < TAPS / runs.length && faults.length === 0; tap += 1) {
        const { targets, text } = await look(page);
        const isLoginForm = await app.element('login-password-input').isVisible();
        if (NONSENSE.test(text)) faults.push(`The screen reads: ${text}`);
        else if (finger.oneIn(isLoginForm ? 5 : 60)) {
          // Retry: a closing screen goes back in the browser's history, which cancels the load of the next page.
          await expect(() => app.openSignedIn(email)).toPass({ timeout: MINUTE });
          story.push('a new start');
        } else story.push(await act(app, finger, choose(targets)));
        // Mostly long enough for the single-tap lock to end, and for screens to come to rest.
        await page.clock.fastForward(finger.oneIn(5) ? 50 : 700);
      }

      // Unroute the context first: it would get each late request that the page gives up here, and fail the journey.
      await page.context().unrouteAll({ behavior: 'ignoreErrors' });
      await page.unrouteAll({ behavior: 'ignoreErrors' });
      await testInfo.attach('story', { body: story.join('\n') });
      expect(faults, `After:\n${story.slice(-25).join('\n')}`).toEqual([]);
    });
  });
}
