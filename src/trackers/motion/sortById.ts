/** Returns daily goals in the order in which they were added. Lists show them so, and a tick's `index` refers to it. */
export function sortById<Goal extends { id: number }>(goals: readonly Goal[]): Goal[] {
  return [...goals].sort((one, other) => one.id - other.id);
}
