/*
 * Runs made-up answers through one nested shape and checks what is kept, repaired, dropped or
 * thrown. `Logger.error` is mocked, so that a misfit that is tolerated can still be told from a
 * value that fits.
 */
import { Logger } from '@/core/telemetry/Logger';
import {
  dateText,
  envelope,
  identifier,
  list,
  listOrEmpty,
  number,
  optional,
  record,
  text,
} from './shapes';

const entries = envelope(
  list(
    record({
      id: optional(identifier),
      date: dateText,
      value: number,
      note: optional(text),
      tags: listOrEmpty(number),
    }),
  ),
);
const good = { date: '2026-03-12T08:05:00', value: 180.5, tags: [4] };

let report: jest.SpyInstance;
beforeEach(() => {
  report = jest.spyOn(Logger, 'error').mockImplementation();
});

// A misfit in an optional field costs only that field, one in a required field the whole row. A
// single bad row leaves an empty list.
test.each([
  { rows: [], read: [] },
  { rows: [{ ...good, unheardOf: 1 }], read: [{ ...good, unheardOf: 1 }] },
  { rows: [{ ...good, note: null, tags: null }], read: [{ ...good, tags: [] }] },
  { rows: [{ ...good, value: '180.5' }], read: [good] },
  { rows: [{ ...good, id: '' }], read: [good] },
  {
    rows: ['12', 12, '012', 'a1'].map((id) => ({ ...good, id })),
    read: [12, 12, '012', 'a1'].map((id) => ({ ...good, id })),
  },
  { rows: [{ ...good, note: {} }], read: [good], reported: 'answer.data[].note is not a text' },
  { rows: [null, good], read: [good], reported: 'answer.data[] is not a record' },
  {
    rows: [good, { ...good, value: '' }],
    read: [good],
    reported: 'answer.data[].value is not a number',
  },
  {
    rows: [{ ...good, date: '2026-13-01' }],
    read: [],
    reported: 'answer.data[].date is not a date',
  },
])('$rows is read as $read', ({ rows, read, reported }) => {
  // A null `note` stays as a key with the value undefined, which `toEqual` treats as missing.
  expect(entries({ data: rows }, 'answer')).toEqual({ data: read });
  expect(report.mock.calls).toEqual(
    reported ? [[expect.objectContaining({ message: reported })]] : [],
  );
});

// Two rows of which none fits throw the first misfit: `id` may be missing, so `date` is the first
// to fail.
test.each([
  [null, 'answer is not a record'],
  [[good], 'answer is not a record'],
  [{ data: null }, 'answer.data is not a list'],
  [{ data: [{}, {}] }, 'answer.data[].date is not a date'],
])('%j does not pass for an empty list', (answer, message) => {
  expect(() => entries(answer, 'answer')).toThrow(message);
});
