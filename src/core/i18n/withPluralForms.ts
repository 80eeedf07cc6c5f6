interface Texts {
  readonly [key: string]: string | Texts;
}

const PLURAL = '_plural';

/**
 * The tables know one plural. The translation library asks for it by the name that a language's grammar
 * gives it: "other", and in Spanish "many" for a million.
 */
export function withPluralForms(texts: Texts): Texts {
  const complete: Record<string, string | Texts> = {};
  for (const [key, text] of Object.entries(texts)) {
    complete[key] = typeof text === 'string' ? text : withPluralForms(text);
    if (key.endsWith(PLURAL)) {
      const singularKey = key.slice(0, -PLURAL.length);
      complete[`${singularKey}_other`] = text;
      complete[`${singularKey}_many`] = text;
    }
  }
  return complete;
}
