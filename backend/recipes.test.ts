/** @jest-environment node */
import { RECIPES } from './cookbook/catalogue';
import { testClient } from './testClient';

const client = testClient(new Date('2026-03-12T14:00:00Z'));

const SPANISH = { 'Accept-Language': 'es-es' };
const CATALOGUE = 'v3/users/1/recipes/';

/**
 * Spaces become plus signs, which a query reads as spaces, so the cases below can spell values
 * such as "fish, shellfish" plainly.
 */
const call = (method: string, path: string, headers?: Record<string, string>) =>
  client.call(`${method} /recipes/api/${path.replaceAll(' ', '+')}`, undefined, headers);
/**
 * Drops the status, so tests that expect a refusal use call instead.
 */
const get = async (path: string, headers?: Record<string, string>) =>
  (await call('GET', path, headers)).data;
const idsOf = ({ results }: { results: { id: number }[] }) => results.map(({ id }) => id);
const pagesOf = (path: string, pages: number[]) =>
  Promise.all(pages.map((page) => get(`${path}?page=${page}`)));

// Every test starts as this member. One that needs another member signs in again.
beforeEach(() => client.signIn('ana@example.com'));

describe('lists', () => {
  // The sizes are those of pages 1 to 4. For the catalogue, 61 recipes at 20 a page make 20, 20,
  // 20 and 1; for the collections, 11 at 5 a page make 5, 5, 1 and 0. A page past the end is
  // empty, not refused.
  test.each([
    { list: 'the catalogue', path: CATALOGUE, sizes: [20, 20, 20, 1] },
    { list: 'the collections', path: 'v4/groups/', sizes: [5, 5, 1, 0] },
    { list: 'a collection of just a page', path: 'v3/groups/1/recipes/', sizes: [20, 0, 0, 0] },
    { list: 'a collection of one more', path: 'v3/groups/2/recipes/', sizes: [20, 1, 0, 0] },
    { list: 'a collection of one', path: 'v3/groups/7/recipes/', sizes: [1, 0, 0, 0] },
    { list: 'the empty collection', path: 'v3/groups/8/recipes/', sizes: [0, 0, 0, 0] },
  ])('the pages of $list follow without a gap or a double', async ({ path, sizes }) => {
    const pages = await pagesOf(path, [1, 2, 3, 4]);
    expect(pages.map(({ results }) => results.length)).toEqual(sizes);
    // A recipe given twice or left out would make the number of distinct IDs smaller than the
    // count.
    expect(new Set(pages.flatMap(idsOf)).size).toBe(pages[0].count);
  });

  test('a collection shows its first recipes and tells how many it has', async () => {
    const [quickMeals] = (await get('v4/groups/?page=1', SPANISH)).results;
    expect(quickMeals).toMatchObject({ name: 'Comidas rápidas', recipeCount: 20 });
    // The preview must equal the first six entries of the collection's own list, in the same
    // language.
    expect(quickMeals.recipes).toEqual(
      (await get('v3/groups/1/recipes/', SPANISH)).results.slice(0, 6),
    );
  });

  // The first row shows that parameters without a value do not filter: all 61 recipes remain.
  test.each([
    ['q=&max_time=&sig_items=&avoidances=&vdocs=', 61],
    ['max_time=15', 20],
    ['min_time=15&max_time=30', 21],
    ['sig_items=pork', 0],
    ['sig_items=eggplant', 1],
    ['q=chocolate', 0],
  ])('%s finds %i', async (query, count) => {
    expect((await get(`${CATALOGUE}?${query}`)).count).toBe(count);
  });

  // Upper and lower case count as the same. The Spanish word is found only by a Spanish reader,
  // while "salmon" finds the same recipes in both languages. A second word narrows the result:
  // "asparagus salmon" leaves 502 alone. Avoiding gluten takes 513 out of the three with salmon.
  test.each([
    { query: 'q=SALMON', ids: [502, 513, 531] },
    { query: 'q=salmon', headers: SPANISH, ids: [502, 513, 531] },
    { query: 'q=berenjena', ids: [] },
    { query: 'q=berenjena', headers: SPANISH, ids: [511] },
    { query: 'q=asparagus salmon', ids: [502] },
    { query: 'q=salmon&avoidances=all gluten', ids: [502, 531] },
    { query: 'q=thai&avoidances=all tree nuts, peanuts', ids: [] },
    { query: 'q=shrimp&avoidances=meat, fish', ids: [] },
    { query: 'sig_items=fish, shellfish&vdocs=mexican', ids: [521, 534, 546] },
  ])('$query with $headers finds $ids', async ({ query, headers, ids }) => {
    expect(idsOf(await get(`${CATALOGUE}?${query}`, headers))).toEqual(ids);
  });

  test('every other category holds some of the recipes, and not all', async () => {
    const proteins = ['poultry', 'beef', 'fish, shellfish', 'tofu', 'eggs', 'cheese'];
    // Split at bars rather than commas, because some names in these lists, such as "meat, fish",
    // contain a comma themselves.
    const vegetables =
      'leafy greens|mushrooms|squash|cauliflower|cabbage|broccoli|peppers|tomatoes|cucumbers|green beans';
    const avoided = 'all gluten|soy|all dairy|all tree nuts, peanuts|all shellfish|egg|meat, fish';
    const queries = [
      ...[...proteins, ...vegetables.split('|')].map((tag) => `sig_items=${tag}`),
      ...avoided.split('|').map((tag) => `avoidances=${tag}`),
      'min_time=30&max_time=45',
      'min_time=45&max_time=60',
    ];
    // Collecting the queries lets one failure name all of them, where an expectation inside the
    // loop would stop at the first.
    const useless = [];
    for (const query of queries) {
      const { count } = await get(`${CATALOGUE}?${query}`);
      // A filter that finds nothing or everything is of no use to a reader.
      if (count === 0 || count === RECIPES.length) useless.push(query);
    }
    expect(useless).toEqual([]);
  });
});

describe('a recipe', () => {
  test('has the nutrition of one serving, which rescaling leaves alone', async () => {
    const perServing = {
      calories: 366,
      fat: 20,
      carbs: 9,
      protein: 38,
      leanType: 'Lean',
      greens: 3,
    };
    const written = await get('v3/recipes/502/?numberOfServings=');
    expect(written).toMatchObject({ ...perServing, numberOfServings: 2 });
    // Searching the whole answer as text also finds such a field deep inside an ingredient.
    expect(JSON.stringify(written)).not.toContain('adjusted');
    // The original 2 servings stay in their field, and the requested 5 appear in one of their own.
    expect(await get('v3/recipes/502/scale/5/')).toMatchObject({
      ...perServing,
      numberOfServings: 2,
      adjusted_number_of_servings: 5,
    });
  });

  // Each serving takes one cup and half a clove, so 3 servings need 1½ cloves and 6 need 3. The
  // noun stays singular up to 1 and turns plural above it, as in "½ garlic clove" and "1½
  // dientes".
  test.each([
    { servings: 6, expected: ['6 cups sliced zucchini', '3 garlic cloves, minced'] },
    { servings: 1, expected: ['1 cup sliced zucchini', '½ garlic clove, minced'] },
    {
      servings: 3,
      headers: SPANISH,
      expected: ['3 tazas de calabacín en rodajas', '1½ dientes de ajo picados'],
    },
  ])('for $servings takes $expected', async ({ servings, headers, expected }) => {
    const { ingredients } = await get(`v3/recipes/501/scale/${servings}/`, headers);
    expect([ingredients[0].adjusted_description, ingredients[5].adjusted_description]).toEqual(
      expected,
    );
  });

  test('has the same steps in both languages', () => {
    // Comparing lengths catches a step missing from one language, though not a wrong translation.
    // The failure prints the recipes concerned.
    expect(RECIPES.filter(({ en, es }) => en.length !== es.length)).toEqual([]);
  });

  test('has a small picture of its own, which needs no token', async () => {
    const pictures = new Set();
    for (const { results } of await pagesOf(CATALOGUE, [1, 2, 3, 4])) {
      for (const { image } of results) {
        // Uses plain fetch instead of the client, so no token goes along.
        const response = await fetch(image.page);
        expect(response.headers.get('content-type')).toBe('image/jpeg');
        const bytes = Buffer.from(await response.arrayBuffer());
        expect(bytes.length).toBeLessThan(35_000);
        // A set compares buffers by identity, so the bytes are stored as text. Two recipes with
        // the same picture then count once, and the final size falls short.
        pictures.add(bytes.toString('base64'));
      }
    }
    expect(pictures.size).toBe(RECIPES.length);
  });
});

test('favourites are kept for each member, once each, in the order of adding', async () => {
  // Asks for the user's ID each time, because it differs from member to member.
  const favorites = async () =>
    idsOf(await get(`v3/users/${(await get('v3/user/')).id}/recipes/?offset=0`));
  // The member starts with 502, 505 and 508. Adding 501 twice puts it at the end once, and
  // removing 505 leaves 502, 508, 501.
  await call('POST', 'v3/recipes/501/links/');
  await call('POST', 'v3/recipes/501/links/');
  await call('DELETE', 'v3/recipes/505/links/');
  expect(await favorites()).toEqual([502, 508, 501]);
  expect((await get('v3/recipes/501/')).favorite).toBe(true);

  // A member without history starts with no favourites, and must not see those of the member
  // before.
  await client.signIn('new@example.com');
  expect(await favorites()).toEqual([]);
  expect((await get('v3/recipes/501/')).favorite).toBe(false);
});

// In the picture's path the slash is encoded, so the whole name stays one segment of the path and
// reaches the picture route. The empty Authorization header stands in for a missing token.
test.each([
  { asked: 'an unknown recipe', path: 'v3/recipes/9/', status: 404 },
  { asked: 'an unknown collection', path: 'v3/groups/99/recipes/', status: 404 },
  { asked: 'another member’s favourites', path: 'v3/users/77/recipes/', status: 403 },
  { asked: 'a fraction of a page', path: `${CATALOGUE}?page=1.5`, status: 400 },
  { asked: 'no servings', path: 'v3/recipes/501/scale/0/', status: 400 },
  { asked: 'other servings of a fixed recipe', path: 'v3/recipes/507/scale/2/', status: 400 },
  { asked: 'a file that is no picture', path: '../pictures/..%2Fcatalogue.ts', status: 404 },
  {
    asked: 'recipes without a token',
    path: CATALOGUE,
    headers: { Authorization: '' },
    status: 401,
  },
])('$asked: $status', async ({ path, headers, status }) => {
  expect((await call('GET', path, headers)).status).toBe(status);
});
