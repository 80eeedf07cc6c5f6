/*
 * Keeps the chosen state and quantity of each line by `seqNumber`, and works out the totals anew
 * on each render.
 */
import type { ReturnableLine } from '@/orders/returns/flow/records';
import type { Selection } from '@/orders/returns/flow/selection';
import { useStateWithRef } from '@/ui/hooks/useStateWithRef';

type Choice = Selection[number];

/** What the member has chosen of these lines. Changes are ignored while `isLocked` is true. */
export function useSelection(lines: ReturnableLine[], isLocked: boolean) {
  const [selection, setSelection, newest] = useStateWithRef<Selection>({});

  // A line without an entry counts as deselected with its full quantity, so selecting it takes all
  // its units.
  const choiceOf = ({ seqNumber, returnableQty }: ReturnableLine): Choice =>
    selection[seqNumber] ?? { isSelected: false, qty: returnableQty };

  const change = (changed: ReturnableLine[], choice: Partial<Choice>) => {
    if (isLocked) return;
    const entries = changed.map((line) => [line.seqNumber, { ...choiceOf(line), ...choice }]);
    // Entries of lines outside `changed` are kept.
    setSelection({ ...newest.current, ...Object.fromEntries(entries) });
  };

  const selected = lines.filter((line) => choiceOf(line).isSelected);
  let itemsQty = 0;
  let totalPrice = 0;
  for (const line of selected) {
    // What was free brings no refund, and doesn't count.
    if (!line.listPrice) continue;
    const { qty } = choiceOf(line);
    itemsQty += qty;
    totalPrice += qty * line.listPrice;
  }

  const isAnySelected = selected.length > 0;
  // Without `isAnySelected`, an empty list would count as all selected, since 0 equals 0.
  const isAllSelected = isAnySelected && selected.length === lines.length;
  return { newest, choiceOf, change, isAnySelected, isAllSelected, itemsQty, totalPrice };
}
