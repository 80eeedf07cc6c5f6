import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { screens } from './screens';

const mockRows = new Set<string>();
jest.mock('@/app/shell/navigation/route', () => ({
  route(name: string) {
    mockRows.add(name);
    return { name, component: () => null };
  },
}));

const inNoTable = {
  /** Named in the navigators themselves, not in a table of routes. */
  navigators: [
    'Profile',
    'Verdalo',
    'Home',
    'Login',
    'Client Tabbar',
    'Purchase Paywell',
    'Orders Tab',
  ],
  /** Steps that an order's sheet renders one after the other. */
  stepsInSheets: [
    'Select Problem',
    'Check Address',
    'Contact Support',
    'Area Check',
    'Found Package',
    'Phone Number',
    'Refund Request',
    'Other Problem',
    'Replacement State',
    'Refund State',
    'Select Cancelation Reason',
    'Cancelation Requested',
  ],
  /** Other names begin with them, or nothing opens them yet. */
  names: [
    'Purchase Kit',
    'Purchase Landing',
    'Coach Tabbar',
    'Calendar',
    'Initiate Return',
    'Journey Profile',
    'Journal Tracker',
  ],
};

test('no two screens share a route name', () => {
  const names = Object.values(screens);
  expect(new Set(names).size).toBe(names.length);
});

test('every other screen has a row in the table of a stack', () => {
  const navigators = join(__dirname, '../../app/shell/navigation');
  for (const file of readdirSync(navigators)) {
    if (!/\.(type)?test\./.test(file)) require(join(navigators, file));
  }
  const missing = Object.values(screens).filter((name) => !mockRows.has(name));
  expect(missing.sort()).toEqual(Object.values(inNoTable).flat().sort());
});
