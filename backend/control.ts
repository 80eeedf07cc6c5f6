/*
 * Lets a caller steer the shared state over HTTP: reset it, set its clock, queue faults, list
 * recorded requests, change a member's history length and issue tokens. Inputs are parsed and
 * checked by the read functions before the state is touched, so input that they refuse changes
 * nothing.
 */
import { bodyFields, type Fields, operations, Refusal, readNumber, readText } from './operations';
import type { Fault, State } from './state';
import { findMember, issueTokens } from './tokens';

/**
 * A Response with one of these statuses may not carry a body, and constructing one with a body
 * throws.
 */
const WITHOUT_BODY = [204, 205, 304];

function readTime(fields: Fields): Date {
  // An unparsable text gives an invalid Date instead of an exception, hence the NaN check.
  const time = new Date(readText(fields, 'now'));
  if (Number.isNaN(time.getTime())) throw new Refusal(400, '"now" must be an ISO time');
  return time;
}

function readFault(body: Fields): Fault {
  // "GET weight-logs" becomes "GET" and "weight-logs"; words after the second are dropped.
  const [method = '', pathPart = ''] = readText(body, 'match').trim().split(/\s+/);
  if (!pathPart) throw new Refusal(400, '"match" must look like "GET weight-logs"');
  const delayMs = 'delayMs' in body ? readNumber(body, 'delayMs') : 0;
  // A delay alone leaves the status undefined, whereas a delay of 500 with status 503 keeps both.
  const onlyWaits = delayMs > 0 && !('status' in body) && !('body' in body);
  const status = 'status' in body ? readNumber(body, 'status') : 500;
  if (!Number.isInteger(status) || status < 200 || status > 599 || WITHOUT_BODY.includes(status)) {
    throw new Refusal(400, '"status" must be one between 200 and 599 whose answer has a body');
  }
  return {
    method: method.toUpperCase(),
    pathPart,
    status: onlyWaits ? undefined : status,
    body: body.body,
    delayMs,
    timesLeft: 'times' in body ? readNumber(body, 'times') : Number.POSITIVE_INFINITY,
  };
}

/** Lets tests, and developers who try things by hand, control the back ends. None of this needs a sign-in. */
export function controlOperations(state: State, reset: (now?: Date) => void) {
  const readMember = (body: Fields) => {
    const member = findMember(state, readText(body, 'email'));
    if (!member) throw new Refusal(404, 'No such member');
    return member;
  };

  return operations()
    .post('/reset', (context) => {
      const body = bodyFields(context);
      reset('now' in body ? readTime(body) : undefined);
      return context.json({});
    })
    .post('/clock', (context) => {
      state.setClock(readTime(bodyFields(context)));
      return context.json({});
    })
    .post('/fault', (context) => {
      state.faults.push(readFault(bodyFields(context)));
      return context.json({});
    })
    .get('/requests', (context) => context.json(state.requests))
    .post('/history', (context) => {
      const body = bodyFields(context);
      // startingLogs makes one entry of each full 7 days, so 30 days give 4.
      readMember(body).historyDays = readNumber(body, 'days');
      return context.json({});
    })
    .post('/tokens', async (context) => {
      const body = bodyFields(context);
      const member = readMember(body);
      const accessSeconds =
        'expiresInSeconds' in body ? readNumber(body, 'expiresInSeconds') : undefined;
      // Only a literal false asks for a lifetime of 0 seconds; otherwise undefined leaves the
      // lifetime to issueTokens.
      const refreshSeconds = body.refreshable === false ? 0 : undefined;
      return context.json(await issueTokens(state, member, { accessSeconds, refreshSeconds }));
    });
}
