/*
 * Extracts the outcome of a sign-in from the named elements of an HTML page.
 */
import { DomUtils, parseDocument } from 'htmlparser2';

/**
 * Callers tell the two forms apart by comparing `error` with undefined.
 */
export type ParsedForm =
  | { state: string; code: string; error?: undefined }
  | { state: string; error: string; errorDescription: string };

/** What the identity provider's page says about a sign-in; throws when it is no such page. */
export function htmlOktaFormParser(html: string): ParsedForm {
  const page = parseDocument(html);
  // Takes the first element with that name, whatever its tag; undefined if there is none or it has
  // no `value`.
  const read = (name: string): string | undefined =>
    DomUtils.findOne((element) => element.attribs.name === name, page.children)?.attribs.value;

  const state = read('state');
  const code = read('code');
  const error = read('error');
  // A code takes precedence if the page also holds an error.
  if (state !== undefined && code !== undefined) return { state, code };
  if (state !== undefined && error !== undefined) {
    return { state, error, errorDescription: read('error_description') ?? error };
  }
  throw new Error('The sign-in page could not be read');
}
