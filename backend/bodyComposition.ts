/*
 * Serves three body composition measures, each kept as a DailyLog of dated entries. A request is
 * resolved to the signed-in member's logs through perMember, then to one log by the :part in its
 * path, and listing, adding, changing and deleting are handed to dailyLogOperations. The summary
 * route and the Apple import reach their logs through the same perMember lookup.
 */
import { DailyLog, dailyLogOperations } from './dailyLog';
import { addDays, dayIn, readDay } from './days';
import type { Member } from './members';
import {
  type Fields,
  type Operation,
  operations,
  Refusal,
  readBoolean,
  readItems,
  readNumber,
  readText,
  signedInMember,
} from './operations';
import { perMember, type State } from './state';
import { kilosToPounds, poundsToKilos, round } from './units';

/**
 * Used as path segments and as keys of the logs; the summary answers with underscores, so
 * 'lean-mass' becomes 'lean_mass'.
 */
const parts = ['bmi', 'fat-percentage', 'lean-mass'] as const;
type Part = (typeof parts)[number];

type Value = { value: number } | { value_imperial: number; value_metric: number };
type Entry = { log_date: string; source: string } & Value;

/** Keeps the value exact in the unit that it came in, and rounds it in the other one. */
function leanMass(value: number, isImperial: boolean): Value {
  // An imperial 150 stays 150 in pounds and becomes 68.04 kilos.
  return {
    value_imperial: isImperial ? value : round(kilosToPounds(value), 2),
    value_metric: isImperial ? round(poundsToKilos(value), 2) : value,
  };
}

/** Weekly entries until yesterday. The weight falls evenly, and body fat by 0.1 percentage points a week. */
function startingLogs(state: State, member: Member): Record<Part, DailyLog<Entry>> {
  const { body, historyDays, timeZone, account, trackerUser } = member;
  const today = dayIn(timeZone, state.now());
  // A partial week gives no entry: 20 days make 2 entries, and fewer than 7 make none.
  const count = Math.floor(historyDays / 7);
  const weeks = body
    ? Array.from({ length: count }, (_, week) => {
        // Week 0 is the newest. From 80 kilos now and 90 at the start, over 10 weeks, it gives 80,
        // 81 and so on up to 89, so the starting weight itself is not reached.
        const kilos = body.kilos + ((body.startingKilos - body.kilos) * week) / count;
        const fat = (account.gender === 'MALE' ? 24 : 33) + week / 10;
        const lean = kilos * (1 - fat / 100);
        // The lean mass is rounded in the member's own unit first, and leanMass then converts the
        // rounded figure.
        const { is_imperial } = trackerUser;
        return {
          bmi: { value: round(kilos / (body.heightCentimetres / 100) ** 2, 1) },
          'fat-percentage': { value: round(fat, 1) },
          'lean-mass': leanMass(round(is_imperial ? kilosToPounds(lean) : lean, 1), is_imperial),
        };
      })
    : [];
  // Week 0 falls on yesterday and week 1 eight days ago. The entries are thus newest first
  // already, which matters because the DailyLog constructor doesn't sort.
  const log = (part: Part) =>
    new DailyLog<Entry>(
      weeks.map((values, week) => ({
        log_date: addDays(today, -(week * 7 + 1)),
        source: 'manual',
        ...values[part],
      })),
    );
  return {
    bmi: log('bmi'),
    'fat-percentage': log('fat-percentage'),
    'lean-mass': log('lean-mass'),
  };
}

function findPart(context: Operation): Part {
  const part = parts.find((name) => name === context.req.param('part'));
  if (!part) throw new Refusal(404, 'No such part of the body composition');
  return part;
}

/** A single entry and a row of an import have different names for the same fields. */
const entryNames = { day: 'log_date', isImperial: 'is_imperial' };
const rowNames = { day: 'entryDateAndTime', isImperial: 'isImperial' };

/**
 * Only lean mass reads the unit flag, so the other parts may omit it.
 */
function readEntry(part: Part, fields: Fields, names: typeof entryNames): Entry {
  const source = readText(fields, 'source');
  if (source !== 'manual' && source !== 'apple_health') throw new Refusal(400, 'No such source');
  const value = readNumber(fields, 'value');
  return {
    log_date: readDay(fields, names.day),
    source,
    ...(part === 'lean-mass' ? leanMass(value, readBoolean(fields, names.isImperial)) : { value }),
  };
}

export function bodyCompositionOperations(state: State) {
  const logsOf = perMember((member) => startingLogs(state, member));
  const findLog = (context: Operation) => logsOf(signedInMember(context))[findPart(context)];

  return operations()
    .get('/bodycomposition', (context) => {
      const logs = logsOf(signedInMember(context));
      const data = parts.map((part) => [part.replace('-', '_'), logs[part].entries[0] ?? null]);
      return context.json({ data: Object.fromEntries(data) });
    })
    .post('/bodycomposition/:part/sync/apple', (context) => {
      const log = findLog(context);
      // Reads all rows before saving one, so a refused row leaves the log unchanged.
      const rows = readItems(context.var.body);
      const entries = rows.map((row) => readEntry(findPart(context), row, rowNames));
      // Of a day's rows, save the first one last, so that it wins: it is the newest sample. Keep manual entries.
      for (const entry of entries.reverse()) {
        if (log.on(entry.log_date)?.source !== 'manual') log.put(entry);
      }
      return context.json({ data: {} });
    })
    .route(
      '/',
      dailyLogOperations('/bodycomposition/:part', findLog, (body, context) =>
        readEntry(findPart(context), body, entryNames),
      ),
    );
}
