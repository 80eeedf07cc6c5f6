import { toText } from './texts';

const HIDDEN = '[hidden]';

/** Members' credentials, contact details and health values, by the names that requests and records give them. */
const SECRET_NAMES =
  /token|password|authorization|cookie|secret|credential|e-?mail|phone|(first|last|full|middle|user)_?name|weight|height|measurement|meal|water|motion|steps|calories|sample/i;

const SECRET_TEXTS = [
  /(?<=\b(?:\w*token|password|authorization|cookie)["']?\s*[:=]\s*["']?)(?:(?:token|bearer|basic)\s+)?[^\s"'&,;})]+/gi,
  /(?<=\b(?:bearer|basic)\s+)[\w.~+/=-]{8,}/gi,
  /\beyJ[\w-]+(?:\.[\w-]+)+/g,
  /[\w.+-]+@[\w-]+(?:\.[\w-]+)+/g,
];

export function hideSecrets(text: string): string {
  return SECRET_TEXTS.reduce((cleaned, secret) => cleaned.replace(secret, HIDDEN), text);
}

/** The error of a request carries the whole request: its headers, its address and what was typed. */
export function withoutRequest(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (!('config' in value || 'response' in value)) return value;
  const { name, message, stack, status } = value as Partial<Error & { status: number }>;
  return { name, message, stack, status };
}

/** A copy for a report: without what only the member may know, and always fit for JSON. */
export function withoutSecrets(value: unknown): unknown {
  try {
    const text = JSON.stringify(value, hideMember);
    return text === undefined ? undefined : JSON.parse(text);
  } catch {
    return hideSecrets(toText(value));
  }
}

function hideMember(this: Record<string, unknown>, key: string, value: unknown): unknown {
  if (SECRET_NAMES.test(key)) return undefined;
  // Asked of the holder, because an error may have turned itself into a plain record by now.
  const original = this[key];
  if (original instanceof Error) return hideSecrets(toText(original));
  return typeof value === 'string' ? hideSecrets(value) : value;
}
