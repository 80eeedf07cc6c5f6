/** Any value can be thrown or logged, also one whose own text form fails. */
export function toText(value: unknown): string {
  try {
    return String(value);
  } catch {
    return Object.prototype.toString.call(value);
  }
}

/** JSON text of a record; a part that refers to itself leaves the plain text form of each of its members. */
export function toJsonText(record: Record<string, unknown>): string {
  try {
    return JSON.stringify(record);
  } catch {
    const plain = Object.entries(record).map(([key, value]) => [
      key,
      Array.isArray(value) ? value.map(toText) : toText(value),
    ]);
    return JSON.stringify(Object.fromEntries(plain));
  }
}
