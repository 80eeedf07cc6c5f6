/** Any value can be thrown or logged, also one that `String` can't convert. */
export function toText(value: unknown): string {
  try {
    return String(value);
  } catch {
    return Object.prototype.toString.call(value);
  }
}

/** Returns the record as JSON. If that fails, as for a circular reference, its values are converted with `String`. */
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
