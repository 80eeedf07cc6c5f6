/*
 * Runs one delete through the older client, with only the back end faked.
 */
import { fakeServer } from './fakeServer';
import { legacyEAPI } from './legacyClients';

test('the older client sends the token and the bare body, and gives back the bare answer', async () => {
  const requests = fakeServer([legacyEAPI], () => ({ data: ['Kowloon'] }));
  legacyEAPI.setAccessToken('mine');

  // `getQuery` merges the token from `baseQueryParams` with the call's own `market`.
  expect(await legacyEAPI.delete('districts', { id: 1 }, { market: 'HK' })).toEqual(['Kowloon']);
  expect(requests).toMatchObject([
    { method: 'DELETE', query: { access_token: 'mine', market: 'HK' }, body: { id: 1 } },
  ]);
  expect(requests[0]?.headers).not.toHaveProperty('requestId');
});
