/** @jest-environment node */
import type { Address } from './addresses';
import { testClient } from './testClient';

const { call, signIn, commerce } = testClient(new Date('2026-03-12T14:00:00Z'));

test('one address is the default through adding, editing and deleting', async () => {
  await signIn('ana@example.com');
  const send = (method: string, path = '', body?: unknown) =>
    call(commerce(`${method} /eapi/user/shippingAddress${path}`), body);
  // Collects the first line of every default address. Comparing the whole list therefore catches a
  // second default as well as a lack of one.
  const defaults = async () =>
    (await send('GET')).data.flatMap((address: Address) =>
      address.default ? address.addressLine1 : [],
    );
  const [home] = (await send('GET')).data;

  // `home` is the default, and the spread copies its `default: true`, so the new address asks to
  // take over.
  const { data: added } = await send('POST', '', { ...home, addressLine1: '1 Oak Ave' });
  expect(await defaults()).toEqual(['1 Oak Ave']);
  await send('PUT', `/${added.addressId}`, { ...home, addressLine1: '2 Oak Ave', default: false });
  expect(await defaults()).toEqual(['2 Oak Ave']);
  // Deleting the default hands that role to the first address left.
  await send('DELETE', `/${added.addressId}`);
  expect(await defaults()).toEqual(['100 Main St']);

  expect(await send('DELETE', `/${added.addressId}`)).toMatchObject({ status: 404 });
  // A null postal code is read as an empty text, which the US market refuses.
  expect(await send('POST', '', { ...home, postalCode: null })).toMatchObject({ status: 400 });
});

// Town is tried before postal code: Buffalo matches, so the entered 78701 gives way to 14202.
// "Texas" is no town, so there 78704 decides, and "Congres" passes as one missing letter. In
// Singapore the house number completes the code: 238 and 025 give 238025. Where `expected` is
// undefined, no record may come back.
test.each([
  ['US', '100 Main St', 'Austin', '78701-0001', '100 Main St|Austin|TX|78701-0001'],
  ['US', '7 main street', 'Buffalo', '78701', '7 Main St|Buffalo|NY|14202'],
  ['US', '9 Congres Avenue, Apt 4', 'Texas', '78704', '9 Congress Ave, Apt 4|Austin|TX|78704'],
  ['US', '100 Main St', 'Boise', '83702', undefined],
  ['US', 'Main St', 'Austin', '78701', undefined],
  ['SG', '25 orchard rd', 'Singapore', '111111', '25 Orchard Road|Singapore||238025'],
  ['SG', '25 Nathan Road', 'Singapore', '238025', undefined],
  [
    'HK',
    '5 queens rd central',
    'Hong Kong',
    '',
    "5 Queen's Road Central|Hong Kong|Central and Western|",
  ],
])('verifying %s, %s, %s %s gives %s', async (ctry, a1, loc, postal, expected) => {
  const query = new URLSearchParams({ id: 'any', ctry, a1, loc, postal });
  const { data } = await call(
    `GET /address-verification/v3/WEB/GlobalAddress/doGlobalAddress?${query}`,
  );
  const found = data.Records.map((record: Record<string, string>) =>
    [record.AddressLine1, record.Locality, record.AdministrativeArea, record.PostalCode].join('|'),
  );
  expect(found).toEqual(expected ? [expected] : []);
});
