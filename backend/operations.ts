/*
 * Gives the subject routers a shared context type, one way to refuse a request, and checks that
 * turn an untyped JSON body into typed values. Handlers read the member and the parsed body from
 * the context variables, so both must be set before a handler runs. Each check either returns the
 * value or throws a Refusal with an HTTP status, which spares callers a branch for bad input.
 */
import { type Context, Hono } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import type { Member } from './members';

export interface Environment {
  Variables: { member: Member | undefined; body: unknown };
}

export type Operation = Context<Environment>;

/** The operations of one subject. Paths are written without a slash at the end; requests may have one. */
export const operations = () => new Hono<Environment>();

export class Refusal extends Error {
  constructor(
    readonly status: ContentfulStatusCode,
    readonly details: string,
  ) {
    super(details);
  }
}

/** Returns the member whose token came with the request. Without a valid token, the request is refused. */
export function signedInMember(context: Operation): Member {
  const { member } = context.var;
  if (!member) throw new Refusal(401, 'The access token is missing or no longer valid');
  return member;
}

/** Returns the record whose ID is in the path, as in "/journal/:note". */
export function withPathId<Held extends { id: number }>(
  context: Operation,
  name: string,
  all: Held[],
): Held {
  // IDs are compared as text, so "07" does not find the record with ID 7.
  const found = all.find(({ id }) => String(id) === context.req.param(name));
  if (!found) throw new Refusal(404, `No such ${name}`);
  return found;
}

export type Fields = Record<string, unknown>;

export function isFields(value: unknown): value is Fields {
  // For null and for arrays, typeof also says 'object', so both are ruled out separately.
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

export function bodyFields(context: Operation): Fields {
  const { body } = context.var;
  if (!isFields(body)) throw new Refusal(400, 'The body must be an object');
  return body;
}

export function readItems(list: unknown): Fields[] {
  // An empty list passes, since every() holds for it.
  if (!Array.isArray(list) || !list.every(isFields))
    throw new Refusal(400, 'A list of objects is expected');
  return list;
}

export function readNumber(fields: Fields, name: string): number {
  const value = fields[name];
  // JSON has no NaN, but a literal such as 1e999 parses to Infinity, which is refused here.
  if (typeof value !== 'number' || !Number.isFinite(value)) {
    throw new Refusal(400, `"${name}" must be a number`);
  }
  return value;
}

export function readBoolean(fields: Fields, name: string): boolean {
  const value = fields[name];
  if (typeof value !== 'boolean') throw new Refusal(400, `"${name}" must be true or false`);
  return value;
}

export function readText(fields: Fields, name: string): string {
  const value = fields[name];
  // An empty text passes.
  if (typeof value !== 'string') throw new Refusal(400, `"${name}" must be a text`);
  return value;
}

export function readNumbers(fields: Fields, name: string): number[] {
  const value = fields[name];
  if (!Array.isArray(value) || !value.every((item) => Number.isInteger(item))) {
    throw new Refusal(400, `"${name}" must be a list of whole numbers`);
  }
  return value;
}
