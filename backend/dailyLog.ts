import { bodyFields, type Fields, type Operation, operations, Refusal } from './operations';

const PAGE_SIZE = 20;

/** The health profile's entries for one body value, such as the waist or BMI: one a day, newest first. */
export class DailyLog<Entry extends { log_date: string }> {
  constructor(public entries: Entry[]) {}

  on(day: string | undefined): Entry | undefined {
    return this.entries.find(({ log_date }) => log_date === day);
  }

  remove(entry: Entry) {
    this.entries = this.entries.filter((held) => held !== entry);
  }

  /** Adds the entry, and replaces the one that its day may already have. */
  put(entry: Entry) {
    const others = this.entries.filter(({ log_date }) => log_date !== entry.log_date);
    this.entries = [...others, entry].sort((a, b) => b.log_date.localeCompare(a.log_date));
  }
}

/** Lists, adds, changes and deletes entries. `path` ends in ":part", and the query's `log_date` names an entry. */
export function dailyLogOperations<Entry extends { log_date: string }>(
  path: string,
  findLog: (context: Operation) => DailyLog<Entry>,
  readEntry: (body: Fields, context: Operation) => Entry,
) {
  const findEntry = (context: Operation) => {
    const entry = findLog(context).on(context.req.query('log_date'));
    if (!entry) throw new Refusal(404, 'No entry of this date');
    return entry;
  };
  const save = (context: Operation, replaced?: Entry) => {
    const log = findLog(context);
    const entry = readEntry(bodyFields(context), context);
    const held = log.on(entry.log_date);
    if (held && held !== replaced)
      throw new Refusal(400, 'There is an entry for this date already');
    if (replaced) log.remove(replaced);
    log.put(entry);
    return context.json({ data: entry });
  };

  return operations()
    .get(path, (context) => {
      const { entries } = findLog(context);
      const cursor = context.req.query('cursor');
      // The cursor is the last day of the previous page, not an offset: new entries don't shift the next page.
      const rest = cursor ? entries.filter(({ log_date }) => log_date < cursor) : entries;
      const data = rest.slice(0, PAGE_SIZE);
      return context.json(
        rest.length > PAGE_SIZE ? { data, cursor: data.at(-1)?.log_date } : { data },
      );
    })
    .post(path, (context) => save(context))
    .patch(path, (context) => save(context, findEntry(context)))
    .delete(path, (context) => {
      findLog(context).remove(findEntry(context));
      return context.json({});
    });
}
