import {
  bodyFields,
  operations,
  readBoolean,
  readNumber,
  readText,
  signedInMember,
} from './operations';

const activityLevels = [
  { id: 1, name: 'Sedentary', description: 'little or no exercise' },
  { id: 2, name: 'Slightly active', description: 'light exercise 1 to 3 days a week' },
  { id: 3, name: 'Moderately active', description: 'exercise 3 to 5 days a week' },
  { id: 4, name: 'Very active', description: 'hard exercise 6 or 7 days a week' },
  { id: 5, name: 'Extremely active', description: 'hard exercise and physical work' },
];

// What is no longer offered stays in the list, since members may have chosen it.
const dietaryCatalogue = {
  dietary_preferences: [
    { id: 11, name: 'Vegetarian', active: true },
    { id: 12, name: 'Vegan', active: true },
    { id: 13, name: 'Pescatarian', active: true },
    { id: 14, name: 'Kosher', active: true },
    { id: 15, name: 'Halal', active: true },
    { id: 16, name: 'Low sodium', active: false },
  ],
  avoidances: [
    { id: 21, name: 'Eggs', active: true },
    { id: 22, name: 'Fish', active: true },
    { id: 23, name: 'Gluten', active: true },
    { id: 24, name: 'Milk', active: true },
    { id: 25, name: 'Peanuts', active: true },
    { id: 26, name: 'Shellfish', active: true },
    { id: 27, name: 'Soy', active: true },
    { id: 28, name: 'Tree nuts', active: true },
    { id: 29, name: 'Caffeine', active: false },
  ],
};

export function trackerUserOperations() {
  return operations()
    .get('/user', (context) => context.json({ data: signedInMember(context).trackerUser }))
    .patch('/user', (context) => {
      const { trackerUser } = signedInMember(context);
      const changes = bodyFields(context);
      const read = {
        is_imperial: readBoolean,
        meal_notifications_enabled: readBoolean,
        tee: readNumber,
        mswl: readText,
        activity_level_id: readNumber,
      };
      const known = Object.entries(read).filter(([name]) => name in changes);
      Object.assign(
        trackerUser,
        Object.fromEntries(known.map(([name, readField]) => [name, readField(changes, name)])),
      );
      return context.json({ data: trackerUser });
    })
    .get('/activity-level', (context) => {
      signedInMember(context);
      return context.json({ data: activityLevels });
    })
    .get('/health-profile', (context) => {
      signedInMember(context);
      return context.json({ data: dietaryCatalogue });
    });
}
