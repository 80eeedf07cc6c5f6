import { type Browser, chromium, type Page } from '@playwright/test';
import { BackEnds } from '../e2e/BackEnds';
import { MemberApp } from '../e2e/MemberApp';
import { benchUse } from './benchUse';
import { findChromium } from './chromium';
import { median } from './median';
import { startServices } from './services';
import { backendPort, webPort } from './settings';
import { serveWebBuild } from './webSite';

const RUNS = Number(process.env.RUNS ?? 7);
/** How many times slower a mid-range phone is than a developer's computer. */
const SLOWDOWN = 4;

/** The logo is rendered together with the tiles, below them. Each tile is a skeleton until its figures have loaded. */
const TODAY_WITH_ALL_TILES =
  ':not(:has([data-testid="skeleton-loader-block"])) > [data-testid="dashboard-logo"]';

const starts = [
  { screen: 'login', shownBy: '[data-testid="login-email-input"]', isSignedIn: false },
  { screen: 'Today', shownBy: TODAY_WITH_ALL_TILES, isSignedIn: true },
];

type Start = (typeof starts)[number];
type Figures = Record<'milliseconds' | 'script kB' | 'heap kB', number>;

/** Runs in the page itself: polling from outside would slow start-up down. Texts are visible once their fonts load. */
function noteWhenDrawn(selector: string) {
  new MutationObserver((_, observer) => {
    if (!document.querySelector(selector)) return;
    observer.disconnect();
    requestAnimationFrame(() =>
      setTimeout(() => document.fonts.ready.then(() => performance.mark('drawn'))),
    );
  }).observe(document, { childList: true, subtree: true });
}

function readPage() {
  const scripts = performance
    .getEntriesByType('resource')
    .filter(({ name }) => name.endsWith('.js')) as PerformanceResourceTiming[];
  return {
    drawnAt: performance.getEntriesByName('drawn')[0]?.startTime ?? Number.NaN,
    scriptBytes: scripts.reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0),
  };
}

async function measure(browser: Browser, { shownBy, isSignedIn }: Start): Promise<Figures> {
  const context = await browser.newContext({
    baseURL: `http://localhost:${webPort}`,
    viewport: { width: 390, height: 844 },
  });
  const page = await context.newPage();
  const inspector = await context.newCDPSession(page);
  await inspector.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  // Load something else first, so that the browser's own start isn't measured.
  await page.goto('/no-app.txt');
  await page.addInitScript(noteWhenDrawn, shownBy);
  await open(page, isSignedIn);
  await page.waitForFunction(() => performance.getEntriesByName('drawn').length > 0);

  const { drawnAt, scriptBytes } = await page.evaluate(readPage);
  await inspector.send('HeapProfiler.collectGarbage');
  const { usedSize } = await inspector.send('Runtime.getHeapUsage');
  await context.close();
  return {
    milliseconds: drawnAt,
    'script kB': scriptBytes / 1024,
    'heap kB': usedSize / 1024,
  };
}

function open(page: Page, isSignedIn: boolean): Promise<unknown> {
  const app = new MemberApp(page, BackEnds.at(backendPort), 'ios', 'none');
  return isSignedIn ? app.openSignedIn() : app.open();
}

async function bench() {
  await startServices();
  await serveWebBuild();
  const browser = await chromium.launch({ executablePath: findChromium() });
  const runs: { screen: string; figures: Figures }[] = [];
  // In turns, so that a busy moment of the computer doesn't hit one screen alone.
  for (let run = 0; run < RUNS; run += 1) {
    for (const start of starts) {
      runs.push({ screen: start.screen, figures: await measure(browser, start) });
    }
  }

  console.log(`\nFrom the start to the first screen, medians of ${RUNS} runs`);
  const names = ['milliseconds', 'script kB', 'heap kB'] as const;
  const medians = starts.map(({ screen }) => {
    const own = runs.filter((run) => run.screen === screen);
    const columns = names.map((name) => [name, median(own.map(({ figures }) => figures[name]))]);
    return [screen, Object.fromEntries(columns)];
  });
  console.table(Object.fromEntries(medians));

  // Fewer runs, since each of these takes two minutes.
  await benchUse(browser, SLOWDOWN, Math.ceil(RUNS / 3));
  await browser.close();
  process.exit();
}

bench();
