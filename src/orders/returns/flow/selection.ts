/** By the `seqNumber` of a line. A line that was deselected stays, so that it comes back with its quantity. */
export type Selection = Record<number, { isSelected: boolean; qty: number }>;

/** In ascending order, as whole-number keys always come. */
export function selectedLines(selection: Selection) {
  return Object.entries(selection)
    .filter(([, { isSelected }]) => isSelected)
    .map(([seqNumber, { qty }]) => ({ seqNumber: Number(seqNumber), qty }));
}
