/*
 * Feeds nested back-end records through the schemas and checks the flat tables that come out. The
 * first collection has a recipe and an image, the second has neither.
 */
import { normalize } from 'normalizr';
import { thunkSchema } from './thunkSchema';

test('a collection and its recipes land in flat tables, rounded and renamed for the screens', () => {
  const { entities, result } = normalize(
    [
      {
        id: 7,
        name: 'Quick dinners',
        images: [{ mini: 'mini.jpg' }],
        recipes: [
          {
            id: 1,
            displayName: 'Lettuce wraps',
            image: { page: 'wraps.jpg' },
            nutritionFacts: { calories: 125, fat: 4.4, carbs: 10.5, protein: 20 },
            ingredients: [
              { id: 3, description: '1 lb turkey', adjusted_description: '' },
              { id: 4, description: '1 head', adjusted_description: '2 heads' },
            ],
            directions: ['Mix'],
          },
        ],
      },
      { id: 8, name: 'Salads', displayName: 'Our salads', images: [] },
    ],
    [thunkSchema.collection],
  );

  // The result keeps just the ids, in the order of the input.
  expect(result).toEqual([7, 8]);
  // 125 calories become 130, 4.4 g of fat becomes 4g, and 10.5 g of carbs becomes 11g. An adjusted
  // description replaces the plain one unless it is empty.
  expect(entities.recipe?.[1]).toMatchObject({
    thumbnailUrl: 'wraps.jpg',
    nutritionalInformation: { calories: 130, fat: '4g', carbs: '11g', protein: '20g' },
    ingredients: [
      { id: 3, displayName: '1 lb turkey' },
      { id: 4, displayName: '2 heads' },
    ],
    instructions: ['Mix'],
    greens: 0,
  });
  // Without a `displayName`, the collection falls back to its `name`. Its recipe is replaced by
  // the id 1.
  expect(entities.collection?.[7]).toMatchObject({
    thumbnailUrl: 'mini.jpg',
    displayName: 'Quick dinners',
    recipes: [1],
  });
  expect(entities.collection?.[8]).toMatchObject({
    thumbnailUrl: undefined,
    displayName: 'Our salads',
  });
});
