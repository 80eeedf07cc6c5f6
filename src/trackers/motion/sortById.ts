/** Daily goals are shown, and ticked by their place, in the order in which they were added. */
export function sortById<Goal extends { id: number }>(goals: readonly Goal[]): Goal[] {
  return [...goals].sort((one, other) => one.id - other.id);
}
