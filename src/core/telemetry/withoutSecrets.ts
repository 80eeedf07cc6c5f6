import { toText } from './texts';

const HIDDEN = '[hidden]';

/** Members' credentials, contact details and health values, by the names that requests and records give them. */
const SECRET_NAMES =
  /token|password|authorization|cookie|secret|credential|e-?mail|phone|(first|last|full|middle|user)_?name|weight|height|measurement|meal|water|motion|steps|calories|sample/i;

/** The parts of an address and of a card, also as the address verification calls them. */
const ADDRESS_AND_CARD_NAMES =
  /address|shipTo|postal|district|providence|province|locality|administrativeArea|card|payment|lastfour|expiration|holder|^(city|zip|a1|a2|loc|admarea)$/i;

/**
 * The first group of each pattern is the text before the secret, which is kept. No pattern looks far ahead for the end
 * of a possible secret: a long string, such as one from a link that anyone can write, would block the app.
 */
const SECRET_TEXTS = [
  /((?:\b(?:\w*token|password|authorization|cookie)["']?\s*[:=]\s*["']?)+)(?:(?:token|bearer|basic)\s+)?[^\s"'&,;})]+/gi,
  /(\b(?:bearer|basic)\s+)[\w.~+/=-]{8,}/gi,
  /()\beyJ[\w.-]+/g,
  /()[\w.+-]{1,64}@[\w-]+(?:\.[\w-]+)+/g,
  // Phone numbers as the app writes them: "+12125550123", "(212) 555-0123", "65 8123 4567".
  /()(?:\+\d{8,}|\(\d{3}\) ?\d{3}-\d{4}|\b(?:65|852) \d{4} \d{4}\b)/g,
  // Card numbers, whole or masked.
  /()(?:\b\d{15,16}\b|\b\d{4}(?: \d{4}){3}\b|\*{4}[ *]{0,20}\d{4})/g,
  // In request URLs: the ID of a payment card or of an address, and the address that is to be verified.
  /(\buser\/(?:payments|shippingAddress)\/)[^\s"\\/?]+/g,
  /(doGlobalAddress\?)[^\s"\\]+/g,
];

/** A property with a string value, in an object that was serialised as JSON. */
const WRITTEN_MEMBER = /"(\w+)": ?"(?:[^"\\]|\\.)*"/g;

function isSecretName(name: string): boolean {
  return SECRET_NAMES.test(name) || ADDRESS_AND_CARD_NAMES.test(name);
}

/** `mark` replaces each secret. Within a URL it can't have brackets. */
export function hideSecrets(text: string, mark = HIDDEN): string {
  const withoutMembers = text.replace(WRITTEN_MEMBER, (member, name) =>
    isSecretName(name) ? `"${name}":"${mark}"` : member,
  );
  return SECRET_TEXTS.reduce(
    (cleaned, secret) => cleaned.replace(secret, `$1${mark}`),
    withoutMembers,
  );
}

/** The error of a request carries the whole request: its headers, its URL and what was typed. */
export function withoutRequest(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (!('config' in value || 'response' in value)) return value;
  const { name, message, stack, status } = value as Partial<Error & { status: number }>;
  return { name, message, stack, status };
}

/** Returns a copy for a report: without secrets, and serialisable as JSON. */
export function withoutSecrets(value: unknown): unknown {
  try {
    const text = JSON.stringify(value, hideMember);
    return text === undefined ? undefined : JSON.parse(text);
  } catch {
    return hideSecrets(toText(value));
  }
}

function hideMember(this: Record<string, unknown>, key: string, value: unknown): unknown {
  if (isSecretName(key)) return undefined;
  // Read from the parent object: `value` may already be the result of the error's own `toJSON`.
  const original = this[key];
  if (original instanceof Error) return hideSecrets(toText(original));
  return typeof value === 'string' ? hideSecrets(value) : value;
}
