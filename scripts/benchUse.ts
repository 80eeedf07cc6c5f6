import type { Browser, Locator, Page } from '@playwright/test';
import { BackEnds } from '../e2e/BackEnds';
import { BodyComposition } from '../e2e/BodyComposition';
import { Meals } from '../e2e/Meals';
import { MemberApp } from '../e2e/MemberApp';
import { median } from './median';
import { backendPort, webPort } from './settings';

const TEN_YEARS_DAYS = 3650;
/** Longer than a screen transition, and than the time in which the app ignores a second tap. */
const PAUSE_MS = 1100;
/** A fast scroll, as long as ten screens. */
const FLICK = { x: 195, y: 600, yDistance: -8000, speed: 2500 };
const DATE = /[A-Z][a-z]+ \d+, \d{4}/;

/** Milliseconds. The first two are counted from the end of a tap. */
const COLUMNS = ['first frame', 'content', 'longest work'] as const;
type Figures = Partial<Record<(typeof COLUMNS)[number], number>>;

/** A step without a name only leads to the next. One without a tap scrolls the list in front. */
interface Step {
  name?: string;
  tap?: Locator;
  /** Matches a text that appears after the tap. */
  shows?: RegExp;
}

/** A member's way through the trackers and the long lists, from Today. */
function stepsOfUse(app: MemberApp): Step[] {
  const link = (name: string) => app.page.getByRole('link', { name });
  const back = { tap: app.button(/^Back( button)?$/) };
  const myJourney = app.button('My journey, tab, 2 of 2');
  const weight = { tap: app.page.getByText('Current weight'), shows: DATE };
  return [
    { name: 'a glass of water', tap: app.button('8 oz'), shows: /56 oz/ },
    { name: 'a goal ticked', tap: app.page.getByRole('checkbox').first() },
    { name: 'meals', tap: new Meals(app).headerOnToday, shows: /View meal tracking history/ },
    { name: 'meal history', tap: app.button(/View meal tracking history/), shows: DATE },
    { name: 'meal history, month before', tap: app.button(/^\w+ \d{4}$/).first(), shows: DATE },
    { name: 'meal history, scrolled' },
    back,
    back,
    { name: 'a new meal', tap: new Meals(app).rows.last(), shows: /Zestlet/ },
    {
      name: 'its kind ticked',
      tap: app.page.getByRole('checkbox', { name: 'Zestlet', exact: true }),
    },
    { name: 'the meal saved', tap: app.button('Save') },
    { name: 'water', tap: app.button('Hydration tracking'), shows: /Drinking water helps/ },
    { name: 'water history', tap: link('View Hydration history'), shows: DATE },
    { name: 'water history, scrolled' },
    back,
    back,
    { name: 'steps', tap: app.button(/Motion tracking/), shows: /NEAT/ },
    { name: 'step history', tap: link('View Motion history'), shows: DATE },
    { name: 'step history, year', tap: app.text('Year'), shows: DATE },
    { name: 'step history, scrolled' },
    back,
    back,
    { name: 'journal', tap: link('All entries'), shows: DATE },
    { name: 'journal, scrolled' },
    { ...back, name: 'back to Today' },
    { name: 'My Journey', tap: myJourney },
    { name: 'weight', ...weight },
    // Waits for "avg", not for a date: late in a month, the month's list already has all the dates with which the
    // year's list begins.
    { name: 'weight, year', tap: app.text('Year'), shows: /avg/ },
    { name: 'weight, scrolled' },
    { name: 'weight, new entry', tap: app.button('Add new entry'), shows: /Save/ },
    { name: 'its calendar', tap: app.button(/^Date:/), shows: /Confirm/ },
    { tap: app.button('Cancel') },
    { tap: app.button('Close') },
    { ...back, name: 'back to My Journey' },
    // The weight tracker's code and entries have loaded by now, and could all be rendered within the tap.
    { name: 'weight, once more', ...weight },
    back,
    { name: 'body composition', tap: new BodyComposition(app).box('Body fat %'), shows: DATE },
    { name: 'body fat history', tap: app.text('View all'), shows: DATE },
    { name: 'body fat history, scrolled' },
    back,
    back,
    { name: 'measurements', tap: link('Body measurements'), shows: /Waist/ },
    { name: 'waist history', tap: app.button(/^Waist/), shows: DATE },
    { name: 'waist history, scrolled' },
    back,
    back,
    { name: 'orders', tap: app.tab('Auralis'), shows: /Order #/ },
    { name: 'an order', tap: app.button(/Order #/).first(), shows: /Order summary/ },
    back,
    { name: 'orders, scrolled' },
    { name: 'recipes', tap: app.tab('Verdalo'), shows: /Quick Meals/ },
    { name: 'a recipe', tap: app.button(/^Greek Chicken Salad, /).first(), shows: /Ingredients/ },
    { name: 'its heart', tap: app.button(/favorites - Greek/) },
    back,
    { name: 'all recipes', tap: app.button(/^Anytime/), shows: /\d min/ },
    { name: 'all recipes, scrolled' },
    { name: 'account', tap: app.tab('Profile'), shows: /Hi, Ana/ },
    { name: 'settings', tap: app.element('profile-top-settings'), shows: /Settings/ },
    { ...back, name: 'back to the account' },
    { name: 'the Today tab', tap: app.tab('Today') },
  ];
}

/** Runs in the page itself, and fills in the figures as they come. */
function watch(wanted: RegExp | undefined): Figures {
  // The browser reports no tasks shorter than 50 ms.
  const figures: Figures = { 'longest work': 50 };
  new PerformanceObserver((work) => {
    const durations = work.getEntries().map(({ duration }) => duration);
    figures['longest work'] = Math.max(Number(figures['longest work']), ...durations);
  }).observe({ type: 'longtask' });

  addEventListener(
    'pointerup',
    ({ timeStamp }) => {
      requestAnimationFrame(() =>
        setTimeout(() => Object.assign(figures, { 'first frame': performance.now() - timeStamp })),
      );
      if (!wanted) return;
      new MutationObserver((changes, observer) => {
        const nodes = changes.flatMap(({ type, target, addedNodes }) =>
          type === 'characterData' ? [target] : Array.from(addedNodes),
        );
        if (!nodes.some(({ textContent }) => wanted.test(textContent ?? ''))) return;
        observer.disconnect();
        requestAnimationFrame(() =>
          setTimeout(() => Object.assign(figures, { content: performance.now() - timeStamp })),
        );
      }).observe(document, { childList: true, characterData: true, subtree: true });
    },
    { once: true, capture: true },
  );
  return figures;
}

async function flick(page: Page) {
  const inspector = await page.context().newCDPSession(page);
  await inspector.send('Input.synthesizeScrollGesture', FLICK);
}

async function takeStep(page: Page, { tap, shows }: Step): Promise<Figures> {
  // Finding an element is work in the page too, so it is done before the watch begins.
  await tap?.hover();
  await page.waitForTimeout(PAUSE_MS / 4);
  const figures = await page.evaluateHandle(watch, shows);
  if (tap) {
    await page.mouse.down();
    await page.mouse.up();
  } else {
    await flick(page);
  }
  if (shows) await page.waitForFunction((seen) => seen.content, figures, { polling: 200 });
  await page.waitForTimeout(PAUSE_MS);
  return figures.jsonValue();
}

async function walk(browser: Browser, slowdown: number): Promise<Map<string, Figures>> {
  const backEnds = BackEnds.at(backendPort);
  await backEnds.reset(new Date());
  await backEnds.setHistory('ana@example.com', TEN_YEARS_DAYS);
  const page = await browser.newPage({
    baseURL: `http://localhost:${webPort}`,
    viewport: { width: 390, height: 844 },
  });
  const inspector = await page.context().newCDPSession(page);
  await inspector.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  const app = new MemberApp(page, backEnds, 'ios', 'none');
  await app.openSignedIn();
  await page.waitForLoadState('networkidle');
  // The first `waitForFunction` injects Playwright's own script into the page. That isn't the app's work, so do it now.
  await page.waitForFunction(() => document.fonts.status === 'loaded');

  const measured = new Map<string, Figures>();
  for (const step of stepsOfUse(app)) {
    const figures = await takeStep(page, step);
    if (step.name) measured.set(step.name, figures);
  }
  await page.close();
  return measured;
}

/** How fast the app stays for a member who has used it for ten years. */
export async function benchUse(browser: Browser, slowdown: number, runs: number) {
  const walks: Map<string, Figures>[] = [];
  for (let run = 0; run < runs; run += 1) walks.push(await walk(browser, slowdown));

  const rows = Array.from(walks[0]?.keys() ?? [], (name) => {
    const columns = COLUMNS.flatMap((column) => {
      const values = walks.flatMap((measured) => measured.get(name)?.[column] ?? []);
      return values.length > 0 ? [[column, median(values)]] : [];
    });
    return [name, Object.fromEntries(columns)];
  });
  console.log(`\nWith ten years of history, milliseconds, medians of ${runs} runs`);
  console.table(Object.fromEntries(rows), [...COLUMNS]);
}
