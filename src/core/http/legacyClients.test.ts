import { verdaloAPI, verdaloAPIv4 } from './clients';
import { getPage, legacyEAPI, legacyVerdaloAPI, VerdaloV4 } from './legacyClients';
import { pretendServer } from './pretendServer';

test('the older client sends the token and the bare body, and gives back the bare answer', async () => {
  const requests = pretendServer([legacyEAPI], () => ({ data: ['Kowloon'] }));
  legacyEAPI.setAccessToken('mine');

  expect(await legacyEAPI.delete('districts', { id: 1 }, { market: 'HK' })).toEqual(['Kowloon']);
  expect(requests).toMatchObject([
    { method: 'DELETE', query: { access_token: 'mine', market: 'HK' }, body: { id: 1 } },
  ]);
  expect(requests[0]?.headers).not.toHaveProperty('requestId');
});

test('the recipe facades give back the body, or nothing after a failure', async () => {
  const requests = pretendServer([verdaloAPI, verdaloAPIv4], ({ method }) =>
    method === 'GET' ? { data: ['soup'] } : { status: 500 },
  );
  expect(await legacyVerdaloAPI.get('recipes', { page: 2 })).toEqual(['soup']);
  expect(await VerdaloV4.get('collections')).toEqual(['soup']);
  expect(await legacyVerdaloAPI.post('recipes', { id: 1 }, {}, true)).toBeUndefined();
  expect(requests.map(({ address }) => address.replace(/.*api/, ''))).toEqual([
    '/v3/recipes/?page=2',
    '/v4/collections/?',
    '/v3/recipes/?',
  ]);
});

test.each([
  [{ offset: 40, limit: 20 }, 3],
  [{ offset: 25, limit: 10 }, 3],
  [{ offset: 20, limit: 0 }, 2],
  [undefined, 1],
])('the page of %j is %i', (position, page) => {
  expect(getPage(position)).toBe(page);
});
