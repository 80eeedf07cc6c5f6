let state = 1;

/** The same seed gives the same picture, so that drawing again changes only what was changed. */
export function seedChance(seed: number) {
  state = seed * 7919;
}

export function between(least: number, most: number) {
  state = (state * 48271) % 2147483647;
  return least + (state / 2147483647) * (most - least);
}

export const around = (reach: number) => between(-reach, reach);

export const oneOf = <Item>(items: readonly Item[]) =>
  items[Math.floor(between(0, items.length))] as Item;

export const shuffled = <Item>(items: Item[]) =>
  items
    .map((item) => ({ item, place: between(0, 1) }))
    .sort((one, other) => one.place - other.place)
    .map(({ item }) => item);
