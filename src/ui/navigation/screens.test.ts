import { screens } from './screens';

test('no two screens share a route name', () => {
  const names = Object.values(screens);
  expect(names).toHaveLength(117);
  expect(new Set(names).size).toBe(names.length);
});
