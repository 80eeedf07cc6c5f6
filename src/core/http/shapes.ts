import { Logger } from '@/core/telemetry/Logger';
import { isRefusal } from './errors';

/** Gives a part of an answer back as the app may use it, or throws a `Misfit`. */
export type Shape<Value> = (value: unknown, place: string) => Value;

/** The type of what a shape lets through: `type WeightEntry = Read<typeof weightEntry>`. */
export type Read<Of> = Of extends Shape<infer Value> ? Value : never;

/** Says where and what was expected, never what stood there: it ends up in reports. */
export class Misfit extends Error {
  constructor(place: string, expected: string) {
    super(`${place} is not ${expected}`);
  }
}

/** A shape of one's own: `matching('a day', isDay)`. */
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

/** Back ends also write decimals as text: "180.5". */
export const number: Shape<number> = (value, place) => {
  const read = typeof value === 'string' && value.trim() ? Number(value) : value;
  if (typeof read !== 'number' || !Number.isFinite(read)) throw new Misfit(place, 'a number');
  return read;
};

/** For what is only shown or sent back, and comes in either form. An empty text says nothing. */
export const textOrNumber = matching(
  'a text or a number',
  (value): value is string | number =>
    typeof value === 'number' || (typeof value === 'string' && value !== ''),
);

/** What the back ends name a record by. It is compared, and "12" in one answer is the 12 of another. */
export const identifier: Shape<string | number> = (value, place) => {
  const name = textOrNumber(value, place);
  return String(Number(name)) === name ? Number(name) : name;
};
export type Identifier = Read<typeof identifier>;

/** The same for records that links, addresses or the app's own constants name too: those are texts. */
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

/** For what the app can do without: it may be null, absent or empty, and anything else that doesn't fit is only reported. */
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

/** One bad row doesn't cost the member the others. Several rows and none to be read is another kind of list. */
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

/** Members that aren't named pass as they are: some records are sent back whole. */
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

/** As `record`, but what isn't named is dropped: for cards, of which the app is to hold no more than it shows. */
export function only<Of extends Members>(members: Of): Shape<ReadMembers<Of>> {
  const whole = record(members);
  return (value, place) => {
    const named = Object.entries(whole(value, place)).filter(([name]) =>
      Object.hasOwn(members, name),
    );
    return Object.fromEntries(named) as ReadMembers<Of>;
  };
}

/** For an answer whose parts may be missing: a refusal lacks them all, and would pass for an empty one. */
export function unlessRefused<Value>(shape: Shape<Value>): Shape<Value> {
  return (value, place) => shape(accepted(value, place), place);
}

/** The `{data: …}` in which the tracker and health-profile back ends wrap most answers. */
export function envelope<Value>(data: Shape<Value>): Shape<{ data: Value }> {
  return unlessRefused(record({ data }) as Shape<{ data: Value }>);
}

/**
 * For what the member may not have told yet: then the back end may send null, leave it out, or send no body at all. A
 * refusal doesn't say so: taken for nothing, it would have her replace unseen what is stored.
 */
export function orNothingYet<Value>(shape: Shape<Value>, nothing: unknown = {}): Shape<Value> {
  return unlessRefused((value, place) => shape((value ?? '') === '' ? nothing : value, place));
}

/** For what the member may have none of. */
export const listOrNothingYet = <Row>(row: Shape<Row>) => orNothingYet(list(row), []);

/** For an amount in two units. Where there is none yet, both may be missing: that is 0. One alone isn't guessed. */
export function zeroIfMissing<Value>(amounts: string[], shape: Shape<Value>): Shape<Value> {
  const zeros = Object.fromEntries(amounts.map((name) => [name, 0]));
  return (value, place) => {
    const read: Record<string, unknown> = record({})(value, place);
    const hasAmount = amounts.some((name) => (read[name] ?? null) !== null);
    return shape(hasAmount ? read : { ...read, ...zeros }, place);
  };
}

/** For a part that is only looked at, whatever it is. */
export const anything: Shape<unknown> = (value) => value;

/** For an answer of which the app reads nothing but whether the back end has obeyed. */
export const accepted = matching('an acceptance', (value): value is unknown => !isRefusal(value));

/** The one shape that takes a web page. */
export const page: Shape<unknown> = (value) => value;
