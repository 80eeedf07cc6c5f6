import type { Identifier } from '@/core/http/shapes';

interface Named {
  id: Identifier;
}

/**
 * Applies edits, oldest first, to the rows of a list. An edit sends the whole row, so a row that is opened again has to
 * show what was sent last: selectors apply the pending edits (an optimistic update), `changeCases` the saved ones.
 */
export function withEdits<Row extends Named, Edit extends Named>(
  rows: Row[],
  edits: readonly Edit[],
  /** Returns the edited row. */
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

/** Like `withEdits`, for a list with one row a day, newest first. `date` identifies the row; the edit may move it. */
export function withDayEdits<Row extends Dated, Edit extends { date: string; entry: Dated }>(
  rows: Row[],
  edits: readonly Edit[],
  /** Returns the edited row. */
  rowOf: (edit: Edit) => Row,
): Row[] {
  return edits.reduce((days, edit) => {
    const { date, entry } = edit;
    // The back end will refuse this edit: there is already a row for its new day.
    const isDayTaken = days.some(
      ({ log_date }) => log_date !== date && log_date === entry.log_date,
    );
    if (isDayTaken) return days;
    return days
      .map((row) => (row.log_date === date ? rowOf(edit) : row))
      .sort((a, b) => (a.log_date < b.log_date ? 1 : -1));
  }, rows);
}
