/*
 * Guards the joined `testIDs` against names that one table takes from another. It reads the
 * `groups` folder at run time, so a new group that nobody spreads into `testIDs` fails here
 * without a change to the test.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { baseTestIDs } from './baseTestIDs';
import { testIDs } from './testIDs';

test('no identifier is lost where the tables are joined', () => {
  const groups = join(__dirname, 'groups');
  // Takes every export of a group file as a table, so helpers in those files, such as the water
  // `buttons`, stay unexported.
  const parts = readdirSync(groups).flatMap((file) => Object.values(require(join(groups, file))));
  const named = [baseTestIDs, ...parts].flatMap((part) => Object.entries(part as object));
  const joined = new Map<string, unknown>(Object.entries(testIDs));
  // Compares by identity: a branch replaced by another object counts as lost even if both have the
  // same content.
  const lost = named.filter(([name, member]) => joined.get(name) !== member);
  // In `testIDs`, `paymentMethod` is the group for a payment method's details.
  expect(lost).toEqual([['paymentMethod', 'payment-method']]);
  expect(testIDs.paymentMethod.cardNumber).toBe('payment-method-card-number');
});
