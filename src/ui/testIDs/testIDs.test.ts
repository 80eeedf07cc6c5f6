import { baseTestIDs } from './baseTestIDs';
import { testIDs } from './testIDs';

function countTexts(node: unknown): number {
  if (typeof node === 'string') return 1;
  if (typeof node !== 'object' || node === null) return 0;
  return Object.values(node).reduce((sum, member) => sum + countTexts(member), 0);
}

test('no identifier is lost where the tables are joined', () => {
  const groups = Object.entries(testIDs).filter(
    ([name, member]) => typeof member === 'object' && name !== 'tabBarButtons',
  );
  expect(Object.keys(baseTestIDs)).toHaveLength(211);
  expect(Object.keys(testIDs)).toHaveLength(259);
  expect(groups).toHaveLength(37);
  expect(countTexts(Object.fromEntries(groups))).toBe(553);
  expect(testIDs.paymentMethod.cardNumber).toBe('payment-method-card-number');
});
