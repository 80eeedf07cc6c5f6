import { ana, memberSlices } from '@/app/member/fakeMember';
import type { CurrentUser } from '@/app/member/profile/accountRecords';
import { sessionFeature } from '@/app/session/feature';
import { baseOktaTokenAPI } from '@/app/session/tokens/authenticationAPI';
import { renewForRequest } from '@/app/session/tokens/renewTokens';
import { requestMiddleware } from '@/app/session/tokens/requestMiddleware';
import { tokenUtils } from '@/app/session/tokens/tokenUtils';
import { connectRenewal } from '@/core/http/memberToken';
import { type Answers, fakeStore } from '@/core/store/fakeStore';
import { navigationService } from '@/ui/navigation/navigationService';

export const member: CurrentUser = {
  ...ana,
  firstName: 'Mira',
  emailAddress: 'Mira@Kelvora.example',
};

/** An access token that expires in so many minutes. */
export function accessToken(minutes: number): string {
  const claims = { exp: Math.floor(Date.now() / 1000) + minutes * 60 };
  return `e30.${btoa(JSON.stringify(claims))}.`;
}

export function signInPage(fields: Record<string, string>): string {
  const inputs = Object.entries(fields).map(
    ([name, value]) => `<input type="hidden" name="${name}" value="${value}"/>`,
  );
  return `<html><body><form method="post">${inputs.join('')}</form></body></html>`;
}

const goodAnswers: Answers = {
  'POST /login/r1': { data: signInPage({ state: 's/1', code: 'c+1' }) },
  'POST /accessToken': () => ({ data: { oktaToken: accessToken(60), refreshToken: 'issued' } }),
  'GET /token': () => ({ data: { oktaToken: accessToken(60), refreshToken: 'renewed' } }),
  'GET /user': { data: member },
  'GET user/preferences': { data: { language: 'EN' } },
};

interface Options {
  /** The screen shown. */
  route?: string;
  answers?: Answers;
  sagas?: (() => Generator)[];
}

/**
 * For tests: a store with the slices that a sign-in needs, and back ends that accept it unless `answers` says
 * otherwise.
 */
export function fakeApp({ route = 'Main', answers = {}, sagas = [] }: Options = {}) {
  const shown = { route };
  navigationService.init({
    getCurrentRoute: () => ({ name: shown.route, key: shown.route }),
    reset: ({ routes: [first] }: { routes: { name: string }[] }) => {
      shown.route = first?.name ?? '';
    },
  } as never);

  connectRenewal(renewForRequest);
  const { requests, ...app } = fakeStore({
    slices: { ...memberSlices, ...sessionFeature.slices },
    sagas,
    answers: { ...goodAnswers, ...answers },
    clients: [baseOktaTokenAPI],
    gate: requestMiddleware(),
  });

  return {
    ...app,
    shown,
    requested: (name: string) =>
      requests.filter(({ method, path }) => name === `${method} ${path}`),
    storedTokens: () => window.localStorage.getItem(`secure/${tokenUtils.STORAGE_KEY}`),
  };
}
