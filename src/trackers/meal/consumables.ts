/** What is counted beside the meals, in the order in which it is shown. */
export const consumables = [
  { name: 'greens', glyph: 'Greens' },
  { name: 'fats', glyph: 'Fats' },
  { name: 'condiments', glyph: 'Condiments' },
] as const;

export type ConsumableCounts = Partial<Record<(typeof consumables)[number]['name'], number>>;
