/*
 * Compares the English and Spanish tables as a whole. Both are first flattened into maps from a
 * dotted path to a text, and all tests then read these two maps. They count the texts without
 * Spanish, compare placeholders, and look up keys that are put together at run time.
 */
import { en } from './en';
import { es } from './es';

type Table = { readonly [key: string]: string | Table | undefined };

/**
 * Calls itself for each nested table with the path so far as prefix: `{ header: { orderDate: 'x' }
 * }` becomes 'header.orderDate' with the text 'x'. A key whose value is undefined counts as an
 * empty table and adds no path, so it is treated as untranslated.
 */
function textsByPath(table: Table, prefix = ''): Map<string, string> {
  return new Map(
    Object.entries(table).flatMap(([key, value = {}]) =>
      typeof value === 'string'
        ? [[prefix + key, value] as const]
        : [...textsByPath(value, `${prefix}${key}.`)],
    ),
  );
}

const english = textsByPath(en);
const spanish = textsByPath(es);

/**
 * Sorted, because the two languages may put the same placeholders in a different order. A text
 * without any gives an empty list.
 */
const placeholders = (text: string) => (text.match(/{{.*?}}/g) ?? []).sort();

const countByNamespace = (paths: string[]) => {
  const counts: Record<string, number> = {};
  for (const path of paths) {
    // The namespace is the part before the first dot: 'journey.healthDetails.sex' counts for
    // 'journey'.
    const [namespace = ''] = path.split('.');
    counts[namespace] = (counts[namespace] ?? 0) + 1;
  }
  return counts;
};

/** A new text comes in both languages, so these numbers may only fall. */
test('no further text lacks its Spanish', () => {
  const untranslated = [...english.keys()].filter((path) => !spanish.has(path));
  // The match is exact, so adding a Spanish text also fails here until its number is lowered. A
  // namespace with nothing left to translate has to be removed from the list.
  expect(countByNamespace(untranslated)).toEqual({
    common: 5,
    today: 7,
    webView: 3,
    trackers: 47,
    journaling: 1,
    journey: 89,
    bodyComposition: 46,
    verdalo: 1,
    profile: 26,
  });
});

test('every Spanish text fills the placeholders of its English twin', () => {
  const differing = [...spanish].filter(([path, text]) => {
    const twin = english.get(path);
    // A Spanish path that English lacks is reported too. The lists are joined because two arrays
    // are never equal by `!==`.
    return twin === undefined || placeholders(twin).join() !== placeholders(text).join();
  });
  expect(differing).toEqual([]);
});

/** Screens append a value at run time, so the compiler can't check that these keys exist. */
test.each([
  [
    'biometrics.',
    ['Face ID', 'Touch ID', 'Facial Recognition', 'Finger Recognition', 'Iris unlock'],
  ],
  ['country.name.', ['US', 'SG', 'HK']],
  ['orders.orderType.', ['Auralis', 'On-Demand']],
  [
    'orderDetails.orderStatusName.',
    [
      'canceled',
      'cancelled',
      'completed',
      'delivered',
      'error',
      'in process',
      'open',
      'partially shipped',
      'processing',
      'shipped',
    ],
  ],
  [
    'orderDetails.packageDetails.status.',
    [
      'Ordered',
      'In Process',
      'Shipped',
      'Scheduled',
      'Rescheduled',
      'Arrives',
      'EstDelivery',
      'Delivered',
    ],
  ],
  [
    'orderDetails.packageDetails.reportProblem.missingPackageStatus.',
    ['REFUNDREQUESTED', 'REPLACEMENTREQUESTED'],
  ],
  ['returnDetails.headerTile.orderStatusName.', ['Initiated', 'Received', 'Completed', 'Canceled']],
  [
    'returnHistory.returnStatusName.',
    ['approval_pending', 'canceled', 'cancelled', 'completed', 'payment_reversed', 'received'],
  ],
  ['initiateReturn.returnSummary.returnReason.returnMethod.', ['BOX_LESS', 'PREPAID_LABEL']],
  [
    'cancelOrder.selectReason.cancelReason.',
    [
      'Not ready for more zestlets at this time',
      'Did not modify Auralis order before it processed',
      'Accidental order / duplicate order / program misunderstanding',
      'Leaving the KELVORA Program',
      "Wasn't aware of my Auralis Membership enrollment",
      'Program is too expensive',
      'Other',
    ],
  ],
  ['reportProblem.selectProblem.orderProblem.', ['not received', 'other']],
])('%s has a text for every value, in both languages', (prefix, values) => {
  for (const value of values) {
    // The value stands in both lists so that a failure names it. The pattern needs at least one
    // character, so an empty text fails like an absent one.
    expect([value, english.get(prefix + value), spanish.get(prefix + value)]).toEqual([
      value,
      expect.stringMatching(/./),
      expect.stringMatching(/./),
    ]);
  }
});
