/*
 * Checks how the text of build settings turns into yes or no: a switch is on only for the exact
 * text TRUE, and a build is production only if its shop address matches exactly.
 */
import { isSwitchOn } from './environmentConfig';
import { fakeBuildSettings } from './fakeBuildSettings';
import { isProd } from './isProd';

test.each([
  { value: 'TRUE', on: true },
  { value: 'true', on: false },
  { value: 'True', on: false },
  { value: undefined, on: false },
])('a switch set to $value is on: $on', ({ value, on }) => {
  // A key given as undefined counts as missing; it doesn't fall back to the real setting.
  fakeBuildSettings({ QA_AUTOMATION_BUILD: value });
  expect(isSwitchOn('QA_AUTOMATION_BUILD')).toBe(on);
});

test.each([
  { shop: 'https://shop.kelvora.example', production: true },
  { shop: 'https://shop.kelvora.example/', production: false },
  { shop: undefined, production: false },
])('a build for $shop is the production build: $production', ({ shop, production }) => {
  fakeBuildSettings({ PRODUCTION_LINK_ENV: 'https://shop.kelvora.example', LINK_ENV: shop });
  expect(isProd()).toBe(production);
});
