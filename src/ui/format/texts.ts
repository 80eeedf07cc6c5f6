export const NO_BREAK_SPACE = '\u00a0';

/** Sorts days, times and English names. `localeCompare` is slow: Android sets up the locale for each comparison. */
export function compareTexts(one: string, other: string): number {
  return Number(one > other) - Number(one < other);
}

export function capitalize(text: string): string {
  return text.charAt(0).toUpperCase() + text.slice(1);
}

/** Only no-break spaces separate words: "new york" with an ordinary space is one word. */
export function capitalizeEachWord(text: string): string {
  return text.split(NO_BREAK_SPACE).map(capitalize).join(NO_BREAK_SPACE);
}

export function fullName(person: { firstName?: string; lastName?: string } = {}): string {
  return [person.firstName, person.lastName].filter(Boolean).join(' ');
}

/** Removes the markup tags that product names arrive with, and keeps the text between them. */
export function removeSpecialCharacters(text: unknown): string | null {
  return typeof text === 'string' ? text.replace(/<[^>]*>/g, '') : null;
}

/** "(212) 555-0123" becomes "2125550123". */
export function unformatPhone(text: string): string {
  return text.replace(/[ ()-]/g, '');
}

export function trimFormValues<Values extends object>(values: Values): Values {
  const trimmed = Object.entries(values).map(([field, value]) => [
    field,
    typeof value === 'string' ? value.trim() : value,
  ]);
  return Object.fromEntries(trimmed);
}

/** A coach's profile is stored as a full URL, or as the user name in that network. */
export function socialNetworkLink(network: string, handle: string): string {
  return handle.startsWith('https://') ? handle : `https://${network}.com/${handle}`;
}
