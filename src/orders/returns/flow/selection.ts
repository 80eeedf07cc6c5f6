/** Keyed by a line's `seqNumber`. A deselected line stays, so that it has its quantity when it is selected again. */
export type Selection = Record<number, { isSelected: boolean; qty: number }>;

/** Returns the selected lines by ascending `seqNumber`: `Object.entries` lists integer keys in that order. */
export function selectedLines(selection: Selection) {
  return Object.entries(selection)
    .filter(([, { isSelected }]) => isSelected)
    .map(([seqNumber, { qty }]) => ({ seqNumber: Number(seqNumber), qty }));
}
