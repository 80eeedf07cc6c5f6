/** Makes `chosen` the only default among a member's addresses or cards. */
export function markDefault<Item extends { default: boolean }>(items: Item[], chosen?: Item) {
  for (const item of items) item.default = item === chosen;
}
