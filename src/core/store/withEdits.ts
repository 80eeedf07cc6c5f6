import type { Identifier } from '@/core/http/shapes';

interface Named {
  id: Identifier;
}

/**
 * A list with these edits of its rows, the oldest first. An edit sends the whole row, so whoever opens it again has to
 * find what was sent last: selectors lay over the list what isn't answered yet, and `changeCases` keeps what was saved.
 */
export function withEdits<Row extends Named, Edit extends Named>(
  rows: Row[],
  edits: readonly Edit[],
  /** Gives the row as this edit makes it. */
  change: (row: Row, edit: Edit) => Row,
): Row[] {
  if (edits.length === 0) return rows;
  return rows.map((row) => {
    const edit = edits.findLast(({ id }) => id === row.id);
    return edit ? change(row, edit) : row;
  });
}

interface Dated {
  log_date: string;
}

/** The same for a list with one row a day, the newest first, where `date` names the row and the entry may move it. */
export function withDayEdits<Row extends Dated, Edit extends { date: string; entry: Dated }>(
  rows: Row[],
  edits: readonly Edit[],
  /** Gives the row that this edit makes. */
  rowOf: (edit: Edit) => Row,
): Row[] {
  return edits.reduce((days, edit) => {
    const { date, entry } = edit;
    // It will be refused.
    const isDayTaken = days.some(
      ({ log_date }) => log_date !== date && log_date === entry.log_date,
    );
    if (isDayTaken) return days;
    return days
      .map((row) => (row.log_date === date ? rowOf(edit) : row))
      .sort((a, b) => (a.log_date < b.log_date ? 1 : -1));
  }, rows);
}
