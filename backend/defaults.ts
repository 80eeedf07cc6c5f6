/** Of a member's addresses, and of her cards, no more than one is the default. */
export function markDefault<Item extends { default: boolean }>(items: Item[], chosen?: Item) {
  for (const item of items) item.default = item === chosen;
}
