/*
 * Answers requests about a member's food choices and body measurements. Both are kept through
 * `perMember`, whose callbacks make up the starting data from the member's history. Measurements
 * sit in one `DailyLog` for each body part: the summary route compares the newest entry of a log
 * with its oldest, while requests for a single part are handed to `dailyLogOperations`, with
 * `findLog` to pick the log and `readMeasurement` to turn a body into an entry.
 */
import { DailyLog, dailyLogOperations } from './dailyLog';
import { addDays, dayIn, readDay } from './days';
import type { Member } from './members';
import {
  bodyFields,
  type Fields,
  type Operation,
  operations,
  Refusal,
  readBoolean,
  readNumber,
  readNumbers,
  signedInMember,
} from './operations';
import { perMember, type State } from './state';
import { centimetresToInches, inchesToCentimetres, round } from './units';

/**
 * Holds the same size in both units, so that an answer needs no conversion.
 */
interface Measurement {
  log_date: string;
  value_imperial: number;
  value_metric: number;
}

/** For the made-up history: the size of each body part today, and what it has lost every four weeks. */
const inches = {
  chest: { today: 38, loss: 0.3 },
  waist: { today: 33.5, loss: 0.5 },
  hips: { today: 41, loss: 0.4 },
  'left-arm': { today: 12, loss: 0.1 },
  'right-arm': { today: 12.5, loss: 0.1 },
  'left-thigh': { today: 23, loss: 0.2 },
  'right-thigh': { today: 23.5, loss: 0.2 },
};

type BodyPart = keyof typeof inches;
type Measurements = Record<BodyPart, DailyLog<Measurement>>;

/**
 * Gives the order of the summary and the names that a path may hold.
 */
const bodyParts = Object.keys(inches) as BodyPart[];

/** Once a week, newest first. */
function startingMeasurements(state: State, { historyDays, timeZone }: Member): Measurements {
  const today = dayIn(timeZone, state.now());
  // Part weeks are dropped: 20 days of history give two entries, and fewer than seven give none.
  const weeks = Math.floor(historyDays / 7);
  const history = (part: BodyPart) =>
    Array.from({ length: weeks }, (_, week) => {
      // The size changes in steps of four weeks: a waist is 33.5 for weeks 0 to 3, then 34 for
      // weeks 4 to 7. Rounding removes floating-point residue from the product.
      const value = round(inches[part].today + Math.floor(week / 4) * inches[part].loss, 1);
      // Week 0 falls on yesterday, which leaves today free for the member's own entry.
      return {
        log_date: addDays(today, -(week * 7 + 1)),
        value_imperial: value,
        value_metric: round(inchesToCentimetres(value), 1),
      };
    });
  const logs = bodyParts.map((part) => [part, new DailyLog(history(part))]);
  return Object.fromEntries(logs) as Measurements;
}

/** The newest value, and how much has been lost since the first one. */
function latest({ entries }: DailyLog<Measurement>) {
  // Relies on the entries being newest first. With a single entry both ends are the same, and the
  // differences are 0.
  const [newest] = entries;
  const first = entries.at(-1);
  if (!newest || !first) return {};
  const { value_imperial, value_metric } = newest;
  // A positive difference is a loss and a negative one a gain: 39.5 first and 33 now give 6.5.
  return {
    value_imperial,
    value_metric,
    diff_imperial: round(first.value_imperial - value_imperial, 1),
    diff_metric: round(first.value_metric - value_metric, 1),
  };
}

/**
 * Keeps the value as it was sent in its own unit, and rounds just the converted one to a decimal.
 */
function readMeasurement(body: Fields): Measurement {
  const log_date = readDay(body, 'log_date');
  const value = readNumber(body, 'value');
  const isImperial = readBoolean(body, 'is_imperial');
  return {
    log_date,
    value_imperial: isImperial ? value : round(centimetresToInches(value), 1),
    value_metric: isImperial ? round(inchesToCentimetres(value), 1) : value,
  };
}

export function healthProfileOperations(state: State) {
  const choicesOf = perMember(({ historyDays }) =>
    historyDays > 0
      ? { avoidances: [25], dietary_preferences: [13] }
      : { avoidances: [], dietary_preferences: [] },
  );
  const measurementsOf = perMember((member) => startingMeasurements(state, member));

  const findLog = (context: Operation) => {
    const measurements = measurementsOf(signedInMember(context));
    // Searching the list turns free path text into a `BodyPart`. Names here have a hyphen, as in
    // "left-arm".
    const part = bodyParts.find((name) => name === context.req.param('part'));
    if (!part) throw new Refusal(404, 'No such body part');
    return measurements[part];
  };

  return operations()
    .get('/healthprofile', (context) => context.json({ data: choicesOf(signedInMember(context)) }))
    .post('/healthprofile/create', (context) => {
      const choices = choicesOf(signedInMember(context));
      const body = bodyFields(context);
      // Both lists are read before anything is assigned, so a reader that throws leaves the old
      // choices whole.
      Object.assign(choices, {
        avoidances: readNumbers(body, 'avoidances'),
        dietary_preferences: readNumbers(body, 'dietary_preferences'),
      });
      return context.json({ data: choices });
    })
    .get('/bodymeasurements', (context) => {
      const measurements = measurementsOf(signedInMember(context));
      // The summary's keys use an underscore, such as "left_arm". `replace` changes one hyphen,
      // and no name has more.
      const data = bodyParts.map((part) => [part.replace('-', '_'), latest(measurements[part])]);
      return context.json({ data: Object.fromEntries(data) });
    })
    .route('/', dailyLogOperations('/bodymeasurements/:part', findLog, readMeasurement));
}
