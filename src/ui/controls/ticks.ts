/** Appends a new ID at the end: lists keep the order in which their items were ticked. */
export function toggled<Id>(ids: readonly Id[], id: Id): Id[] {
  return ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id];
}

export function haveSameIds<Id>(some: Id[], others: Id[]): boolean {
  return some.every((id) => others.includes(id)) && others.every((id) => some.includes(id));
}
