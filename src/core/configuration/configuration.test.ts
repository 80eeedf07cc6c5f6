import { environmentConfig, isSwitchOn } from './environmentConfig';
import { isProd } from './isProd';

afterEach(() => jest.restoreAllMocks());

test.each([
  { value: 'TRUE', on: true },
  { value: 'true', on: false },
  { value: 'True', on: false },
  { value: undefined, on: false },
])('a switch set to $value is on: $on', ({ value, on }) => {
  jest.spyOn(environmentConfig, 'getVariable').mockReturnValue(value);
  expect(isSwitchOn('QA_AUTOMATION_BUILD')).toBe(on);
});

test.each([
  { shop: 'https://shop.kelvora.example', production: true },
  { shop: 'https://shop.kelvora.example/', production: false },
  { shop: undefined, production: false },
])('a build for $shop is the production build: $production', ({ shop, production }) => {
  jest
    .spyOn(environmentConfig, 'getVariable')
    .mockImplementation((key) =>
      key === 'PRODUCTION_LINK_ENV' ? 'https://shop.kelvora.example' : shop,
    );
  expect(isProd()).toBe(production);
});
