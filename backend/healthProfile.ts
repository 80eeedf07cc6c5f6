import { addDays, dayIn, isDay } from './days';
import type { Member } from './members';
import {
  bodyFields,
  type Operation,
  operations,
  Refusal,
  readBoolean,
  readNumber,
  readNumbers,
  readText,
  signedInMember,
} from './operations';
import { perMember, type State } from './state';
import { centimetresToInches, inchesToCentimetres, round } from './units';

interface Measurement {
  log_date: string;
  value_imperial: number;
  value_metric: number;
}

const PAGE_SIZE = 20;

/** What a body part measures today, in inches, of a member who has been recording. */
const inches = {
  chest: 38,
  waist: 33.5,
  hips: 41,
  'left-arm': 12,
  'right-arm': 12.5,
  'left-thigh': 23,
  'right-thigh': 23.5,
};

type BodyPart = keyof typeof inches;
type Measurements = Record<BodyPart, Measurement[]>;

const bodyParts = Object.keys(inches) as BodyPart[];

/** Once a week, newest first; half an inch is lost every four weeks. */
function startingMeasurements(state: State, { historyDays, timeZone }: Member): Measurements {
  const today = dayIn(timeZone, state.now());
  const weeks = Math.floor(historyDays / 7);
  const history = (part: BodyPart) =>
    Array.from({ length: weeks }, (_, week) => {
      const value = inches[part] + Math.floor(week / 4) / 2;
      return {
        log_date: addDays(today, -(week * 7 + 1)),
        value_imperial: value,
        value_metric: round(inchesToCentimetres(value), 1),
      };
    });
  return Object.fromEntries(bodyParts.map((part) => [part, history(part)])) as Measurements;
}

/** The newest value, and how much has been lost since the first one. */
function latest(history: Measurement[]) {
  const [newest] = history;
  const first = history.at(-1);
  if (!newest || !first) return {};
  const { value_imperial, value_metric } = newest;
  return {
    value_imperial,
    value_metric,
    diff_imperial: round(first.value_imperial - value_imperial, 1),
    diff_metric: round(first.value_metric - value_metric, 1),
  };
}

function readMeasurement(context: Operation): Measurement {
  const body = bodyFields(context);
  const log_date = readText(body, 'log_date');
  if (!isDay(log_date)) throw new Refusal(400, '"log_date" must be a day');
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

  const findPart = (context: Operation) => {
    const measurements = measurementsOf(signedInMember(context));
    const part = bodyParts.find((name) => name === context.req.param('part'));
    if (!part) throw new Refusal(404, 'No such body part');
    return { measurements, part, history: measurements[part] };
  };
  const findMeasurement = (context: Operation) => {
    const found = findPart(context);
    const measurement = found.history.find(
      ({ log_date }) => log_date === context.req.query('log_date'),
    );
    if (!measurement) throw new Refusal(404, 'No measurement of this date');
    return { ...found, others: found.history.filter((held) => held !== measurement) };
  };
  const put = (context: Operation, found: ReturnType<typeof findPart>, others: Measurement[]) => {
    const measurement = readMeasurement(context);
    if (others.some(({ log_date }) => log_date === measurement.log_date)) {
      throw new Refusal(400, 'There is an entry for this date already');
    }
    found.measurements[found.part] = [...others, measurement].sort((a, b) =>
      b.log_date.localeCompare(a.log_date),
    );
    return context.json({ data: measurement });
  };

  return operations()
    .get('/healthprofile', (context) => context.json({ data: choicesOf(signedInMember(context)) }))
    .post('/healthprofile/create', (context) => {
      const choices = choicesOf(signedInMember(context));
      const body = bodyFields(context);
      Object.assign(choices, {
        avoidances: readNumbers(body, 'avoidances'),
        dietary_preferences: readNumbers(body, 'dietary_preferences'),
      });
      return context.json({ data: choices });
    })
    .get('/bodymeasurements', (context) => {
      const measurements = measurementsOf(signedInMember(context));
      const data = bodyParts.map((part) => [part.replace('-', '_'), latest(measurements[part])]);
      return context.json({ data: Object.fromEntries(data) });
    })
    .get('/bodymeasurements/:part', (context) => {
      const { history } = findPart(context);
      const cursor = context.req.query('cursor');
      // The cursor is the last day that the member has seen, so that new entries shift nothing.
      const rest = cursor ? history.filter(({ log_date }) => log_date < cursor) : history;
      const data = rest.slice(0, PAGE_SIZE);
      return context.json(
        rest.length > PAGE_SIZE ? { data, cursor: data.at(-1)?.log_date } : { data },
      );
    })
    .post('/bodymeasurements/:part', (context) => {
      const found = findPart(context);
      return put(context, found, found.history);
    })
    .patch('/bodymeasurements/:part', (context) => {
      const found = findMeasurement(context);
      return put(context, found, found.others);
    })
    .delete('/bodymeasurements/:part', (context) => {
      const { measurements, part, others } = findMeasurement(context);
      measurements[part] = others;
      return context.json({});
    });
}
