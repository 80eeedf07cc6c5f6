type Value = string | number | boolean;

/** Parameters of a request. One without a value is left out; a list is sent as one value with commas. */
export type Query = Record<string, Value | readonly Value[] | null | undefined>;

export function queryText(query: Query): string {
  return Object.entries(query)
    .flatMap(([name, value]) => {
      const values = [value ?? []].flat();
      return values.length > 0
        ? `${encodeURIComponent(name)}=${values.map(encodeURIComponent).join(',')}`
        : [];
    })
    .join('&');
}
