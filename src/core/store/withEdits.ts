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
