import { randomUUID } from 'node:crypto';
import { sign, verify } from 'hono/jwt';
import { type Member, PASSWORD } from './members';
import { bodyFields, operations, Refusal, readText } from './operations';
import type { State } from './state';

// The same in every run, so that a developer stays signed in when the back ends restart.
const SIGNING_KEY = 'local-back-ends';
const ACCESS_SECONDS = 60 * 60;
const REFRESH_SECONDS = 90 * 24 * 60 * 60;
const CODE_SECONDS = 60;

type Use = 'access' | 'refresh' | 'code';

function issue(state: State, member: Member, use: Use, seconds: number): Promise<string> {
  const exp = Math.floor(state.now().getTime() / 1000) + seconds;
  const claims = { sub: member.account.userId, use, exp, jti: randomUUID() };
  return sign(claims, SIGNING_KEY, 'HS256');
}

/** Returns the token's member, or undefined if it is invalid or, by the back ends' own clock, expired. */
export async function readToken(
  state: State,
  token: string,
  use: Use,
): Promise<Member | undefined> {
  if (!token || state.revokedTokens.has(token)) return undefined;
  try {
    const claims = await verify(token, SIGNING_KEY, { alg: 'HS256', exp: false });
    const holds = claims.use === use && Number(claims.exp) * 1000 > state.now().getTime();
    return holds ? state.members.find(({ account }) => account.userId === claims.sub) : undefined;
  } catch {
    return undefined;
  }
}

export async function issueTokens(
  state: State,
  member: Member,
  { accessSeconds = ACCESS_SECONDS, refreshSeconds = REFRESH_SECONDS } = {},
) {
  return {
    oktaToken: await issue(state, member, 'access', accessSeconds),
    refreshToken: await issue(state, member, 'refresh', refreshSeconds),
  };
}

export function findMember(state: State, email: string): Member | undefined {
  const wanted = email.toLowerCase();
  return state.members.find(({ account }) => account.emailAddress.toLowerCase() === wanted);
}

function signInPage(fields: Record<string, string>): string {
  const inputs = Object.entries(fields).map(
    ([name, value]) => `<input type="hidden" name="${name}" value="${value}"/>`,
  );
  return `<!DOCTYPE html><html><body><form method="post">${inputs.join('')}</form></body></html>`;
}

export function tokenOperations(state: State) {
  return operations()
    .post('/login/r1', async (context) => {
      const body = bodyFields(context);
      const member = findMember(state, readText(body, 'userName'));
      if (member?.signIn === 'locked') {
        const errorDetails = 'Too many attempts, the account is locked';
        return context.json({ errorCode: 401, errorMessage: 'LOCKED_OUT', errorDetails }, 401);
      }
      if (!member || readText(body, 'password') !== PASSWORD) {
        const errorMessage = 'Authentication failed';
        const errorDetails = 'The e-mail address or the password is wrong';
        return context.json({ errorCode: 401, errorMessage, errorDetails }, 401);
      }
      if (member.signIn === 'unassigned') {
        const page = signInPage({
          state: randomUUID(),
          error: 'access_denied',
          error_description: 'User is not assigned to the client application.',
        });
        return context.html(page);
      }
      const code = await issue(state, member, 'code', CODE_SECONDS);
      return context.html(signInPage({ state: randomUUID(), code }));
    })
    .post('/accessToken', async (context) => {
      const form = new URLSearchParams(String(context.var.body));
      const code = form.get('code') ?? '';
      const member = await readToken(state, code, 'code');
      if (!member) throw new Refusal(400, 'The code is not valid, or was used before');
      state.revokedTokens.add(code);
      return context.json(await issueTokens(state, member));
    })
    .get('/token', async (context) => {
      const refreshToken = context.req.query('refresh_token') ?? '';
      const member = await readToken(state, refreshToken, 'refresh');
      if (!member) throw new Refusal(400, 'The refresh token has expired');
      // The refresh token stays valid: a renewal doesn't replace the copy that the phone keeps for biometric sign-in.
      return context.json({ ...(await issueTokens(state, member)), refreshToken });
    })
    .post('/revokeToken', (context) => {
      state.revokedTokens.add(readText(bodyFields(context), 'accessToken'));
      return context.json({});
    })
    .post('/user/forgotPassword', (context) => {
      readText(bodyFields(context), 'userId');
      return context.json({});
    });
}
