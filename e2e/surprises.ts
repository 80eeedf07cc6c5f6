import { setTimeout as wait } from 'node:timers/promises';
import type { Route } from '@playwright/test';
import type { SeededRandom } from './SeededRandom';

type Holder = Record<string, unknown>;
type Surprise = (route: Route, url: string, chance: SeededRandom) => Promise<void>;

const headers = { 'access-control-allow-origin': '*' };

const answering =
  (status: number, body: string): Surprise =>
  (route) =>
    route.fulfill({ status, body, headers });

/** Returns every property of a response, however deeply nested. Of an array, only the first two elements count. */
function membersOf(value: unknown): [Holder, string][] {
  if (typeof value !== 'object' || value === null) return [];
  const holder = value as Holder;
  const names = Object.keys(holder).slice(0, Array.isArray(value) ? 2 : undefined);
  return names.flatMap((name): [Holder, string][] => [[holder, name], ...membersOf(holder[name])]);
}

/** Replaces one property of the real response, or leaves it out if the replacement is undefined. */
const replacing =
  (replacement: unknown): Surprise =>
  async (route, url, chance) => {
    const response = await route.fetch({ url });
    const json = await response.json().catch(() => undefined);
    const [holder, name] = chance.pick(membersOf(json)) ?? [];
    if (holder && name) holder[name] = replacement;
    await route.fulfill({ response, json });
  };

/** What back ends and the network do on a bad day. `url` is where the request would get its real response. */
export const surprises: Record<string, Surprise> = {
  'status 400': answering(400, '{}'),
  'status 404': answering(404, ''),
  'status 500': answering(500, 'null'),
  'an empty answer': answering(200, ''),
  'an empty record': answering(200, '{}'),
  null: answering(200, 'null'),
  'a page of HTML': answering(200, '<html><body>Welcome to our hotel</body></html>'),
  'a member that is null': replacing(null),
  'a missing member': replacing(undefined),
  'a member of another kind': replacing('unknown'),
  'no connection': (route) => route.abort(),
  'an answer that is lost': async (route, url) => {
    await route.fetch({ url });
    await route.abort();
  },
  'a late answer': async (route, url, chance) => {
    const response = await route.fetch({ url });
    await wait(chance.next() * 1000);
    await route.fulfill({ response });
  },
};
