import { Logger } from '@/core/telemetry/Logger';
import { isRefusal } from './errors';

/** Checks a part of a response and returns it in the form that the app uses, or throws a `Misfit`. */
export type Shape<Value> = (value: unknown, place: string) => Value;

/** The type of what a shape lets through: `type WeightEntry = Read<typeof weightEntry>`. */
export type Read<Of> = Of extends Shape<infer Value> ? Value : never;

/** Says what was expected and where, but not the value that was found: the message ends up in reports. */
export class Misfit extends Error {
  constructor(place: string, expected: string) {
    super(`${place} is not ${expected}`);
  }
}

/** Makes a shape from a type guard: `matching('a day', isDay)`. */
export function matching<Value>(
  expected: string,
  fits: (value: unknown) => value is Value,
): Shape<Value> {
  return (value, place) => {
    if (!fits(value)) throw new Misfit(place, expected);
    return value;
  };
}

export const text = matching('a text', (value) => typeof value === 'string');
export const boolean = matching('true or false', (value) => typeof value === 'boolean');

/** Back ends also send decimals as strings: "180.5". */
export const number: Shape<number> = (value, place) => {
  const read = typeof value === 'string' && value.trim() ? Number(value) : value;
  if (typeof read !== 'number' || !Number.isFinite(read)) throw new Misfit(place, 'a number');
  return read;
};

/** For a value that is only shown or sent back, and may have either type. An empty string doesn't fit. */
export const textOrNumber = matching(
  'a text or a number',
  (value): value is string | number =>
    typeof value === 'number' || (typeof value === 'string' && value !== ''),
);

/** The ID of a record. "12" becomes 12: IDs are compared, and one response may have a string, another a number. */
export const identifier: Shape<string | number> = (value, place) => {
  const name = textOrNumber(value, place);
  return String(Number(name)) === name ? Number(name) : name;
};
export type Identifier = Read<typeof identifier>;

/** For IDs that also occur in links, URLs or the app's own constants: always strings, as they are there. */
export const identifierText: Shape<string> = (value, place) => String(textOrNumber(value, place));

export function textLike(expected: string, pattern: RegExp): Shape<string> {
  return matching(
    expected,
    (value): value is string => typeof value === 'string' && pattern.test(value),
  );
}

/** "2026-01-05", with or without a time of day behind it. */
export const dateText = textLike(
  'a date',
  /^\d{4}-(0[1-9]|1[0-2])-(0[1-9]|[12]\d|3[01])($|[T ]\d\d:\d\d)/,
);

/** "2026-01-05"; a time of day behind it is left out. */
export const dayText: Shape<string> = (value, place) => dateText(value, place).slice(0, 10);

export function oneOf<const Value>(...values: Value[]): Shape<Value> {
  return matching(`one of ${values.join(', ')}`, (value): value is Value =>
    values.includes(value as Value),
  );
}

/**
 * For a value that the app can do without: if it is missing or doesn't fit, the fallback takes its place. A misfit
 * other than an empty string is reported.
 */
export function withFallback<Value, const Fallback = Value>(
  shape: Shape<Value>,
  fallback: Fallback,
): Shape<Value | Fallback> {
  return (value, place) => {
    if (value === null || value === undefined) return fallback;
    try {
      return shape(value, place);
    } catch (misfit) {
      if (value !== '') Logger.error(misfit);
      return fallback;
    }
  };
}

export const optional = <Value>(shape: Shape<Value>) => withFallback(shape, undefined);
export const nullable = <Value>(shape: Shape<Value>) => withFallback(shape, null);

/** Leaves out rows that don't fit, so that the member sees the others. Throws if there are several and none fits. */
export function list<Row>(row: Shape<Row>): Shape<Row[]> {
  return (value, place) => {
    if (!Array.isArray(value)) throw new Misfit(place, 'a list');
    const rows: Row[] = [];
    let firstMisfit: unknown;
    for (const item of value) {
      try {
        rows.push(row(item, `${place}[]`));
      } catch (misfit) {
        firstMisfit ??= misfit;
      }
    }
    if (value.length > 1 && rows.length === 0) throw firstMisfit;
    if (firstMisfit) Logger.error(firstMisfit);
    return rows;
  };
}

export const listOrEmpty = <Row>(row: Shape<Row>) => withFallback<Row[], Row[]>(list(row), []);

type Members = Record<string, Shape<unknown>>;
type OptionalNames<Of> = {
  [Name in keyof Of]: undefined extends Read<Of[Name]> ? Name : never;
}[keyof Of];
type Joined<Parts> = { [Name in keyof Parts]: Parts[Name] };
type ReadMembers<Of> = Joined<
  { [Name in keyof Omit<Of, OptionalNames<Of>>]: Read<Of[Name]> } & {
    [Name in keyof Pick<Of, OptionalNames<Of>>]?: Read<Of[Name]>;
  }
>;

/** Keeps fields that aren't named in `members`: some records are sent back whole. */
export function record<Of extends Members>(members: Of): Shape<ReadMembers<Of>> {
  const shapes = Object.entries(members);
  return (value, place) => {
    if (typeof value !== 'object' || value === null || Array.isArray(value)) {
      throw new Misfit(place, 'a record');
    }
    const read: Record<string, unknown> = { ...value };
    for (const [name, shape] of shapes) {
      const member = shape(read[name], `${place}.${name}`);
      if (member !== undefined || name in read) read[name] = member;
    }
    return read as ReadMembers<Of>;
  };
}

/** Like `record`, but drops fields that aren't named: the app must store no more of a payment card than it shows. */
export function only<Of extends Members>(members: Of): Shape<ReadMembers<Of>> {
  const whole = record(members);
  return (value, place) => {
    const named = Object.entries(whole(value, place)).filter(([name]) =>
      Object.hasOwn(members, name),
    );
    return Object.fromEntries(named) as ReadMembers<Of>;
  };
}

/** For a response whose fields may all be missing: without this check, a refusal would pass for an empty one. */
export function unlessRefused<Value>(shape: Shape<Value>): Shape<Value> {
  return (value, place) => shape(accepted(value, place), place);
}

/** The `{data: …}` in which the tracker and health-profile back ends wrap most responses. */
export function envelope<Value>(data: Shape<Value>): Shape<{ data: Value }> {
  return unlessRefused(record({ data }) as Shape<{ data: Value }>);
}

/**
 * For data that the member may not have entered yet: the back end may then send null, leave it out, or send no body.
 * A refusal still throws: taken for "nothing yet", it would let the member overwrite stored data without seeing it.
 */
export function orNothingYet<Value>(shape: Shape<Value>, nothing: unknown = {}): Shape<Value> {
  return unlessRefused((value, place) => shape((value ?? '') === '' ? nothing : value, place));
}

/** For a list that may be missing from the response while it has no rows. */
export const listOrNothingYet = <Row>(row: Shape<Row>) => orNothingYet(list(row), []);

/** For an amount in two units. If both are missing, both become 0. If only one is missing, it isn't filled in. */
export function zeroIfMissing<Value>(amounts: string[], shape: Shape<Value>): Shape<Value> {
  const zeros = Object.fromEntries(amounts.map((name) => [name, 0]));
  return (value, place) => {
    const read: Record<string, unknown> = record({})(value, place);
    const hasAmount = amounts.some((name) => (read[name] ?? null) !== null);
    return shape(hasAmount ? read : { ...read, ...zeros }, place);
  };
}

/** For a field whose type doesn't matter. */
export const anything: Shape<unknown> = (value) => value;

/** For a response of which the app only reads whether the back end has refused. */
export const accepted = matching('an acceptance', (value): value is unknown => !isRefusal(value));

/** The only shape for which `readAnswer` accepts a web page. */
export const page: Shape<unknown> = (value) => value;
