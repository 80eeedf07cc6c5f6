/*
 * Extends Playwright's test with the objects that the journeys work with. Each worker starts one
 * set of back ends, which is reset before each test and handed to the app, and the helpers for the
 * single screens share that app. One start time sets both the back ends and the page's clock, so
 * dates on the two sides agree.
 */
import { test as base, expect } from '@playwright/test';
import { BackEnds } from './BackEnds';
import { BodyComposition } from './BodyComposition';
import { HealthApp } from './HealthApp';
import { Meals } from './Meals';
import { Measurements } from './Measurements';
import { type Biometry, MemberApp, type Phone } from './MemberApp';
import { backEndsRoot } from './ports';
import { Recipes } from './Recipes';
import { Steps } from './Steps';
import { Water } from './Water';
import { Weight } from './Weight';

interface Journey {
  /** `test.use({ phone: 'android' })` */
  phone: Phone;
  /** The phone's biometrics: `test.use({ biometry: 'FaceID' })` */
  biometry: Biometry;
  /** When the journey begins, for the app and for the back ends. */
  startTime: string;
  backEnds: BackEnds;
  app: MemberApp;
  healthApp: HealthApp;
  weight: Weight;
  meals: Meals;
  water: Water;
  steps: Steps;
  bodyComposition: BodyComposition;
  measurements: Measurements;
  recipes: Recipes;
}

export const test = base.extend<Journey, { workerBackEnds: BackEnds }>({
  phone: ['ios', { option: true }],
  biometry: ['none', { option: true }],
  // A Thursday, ten in the morning in New York.
  startTime: ['2026-03-12T14:00:00Z', { option: true }],

  workerBackEnds: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the needed fixtures from this pattern.
    async ({}, use) => {
      // What stands after use is the clean-up, so the back ends close once the worker has finished
      // its tests.
      const backEnds = await BackEnds.start();
      await use(backEnds);
      await backEnds.close();
    },
    { scope: 'worker' },
  ],

  backEnds: async ({ workerBackEnds, startTime }, use) => {
    // Resetting before the test, and not after it, gives a known state however the last test
    // ended.
    await workerBackEnds.reset(new Date(startTime));
    await use(workerBackEnds);
  },

  app: async ({ page, backEnds, phone, biometry, startTime }, use) => {
    // The clock has to be installed before the app loads, or its scripts would start with the real
    // time.
    await page.clock.install({ time: new Date(startTime) });
    // Sends the app's requests on to the back ends of this test. The root alone is exchanged, so
    // path and query stay as they were.
    await page.context().route(`${backEndsRoot}/**`, (route) => {
      const url = route.request().url().replace(backEndsRoot, backEnds.root);
      return route.continue({ url });
    });
    const errors: Error[] = [];
    page.on('pageerror', (error) => errors.push(error));
    await use(new MemberApp(page, backEnds, phone, biometry));
    // Runs after the test's own steps. An uncaught error in the page fails the test even if each
    // step passed.
    expect(errors).toEqual([]);
  },

  // Playwright builds a fixture when a test asks for it, so a journey pays for no helper that it
  // does not name.
  healthApp: ({ app }, use) => use(new HealthApp(app)),
  weight: ({ app }, use) => use(new Weight(app)),
  meals: ({ app }, use) => use(new Meals(app)),
  water: ({ app }, use) => use(new Water(app)),
  steps: ({ app }, use) => use(new Steps(app)),
  bodyComposition: ({ app }, use) => use(new BodyComposition(app)),
  measurements: ({ app }, use) => use(new Measurements(app)),
  recipes: ({ app }, use) => use(new Recipes(app)),
});

export { expect };
