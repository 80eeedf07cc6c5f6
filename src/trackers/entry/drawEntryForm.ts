/*
 * Sets up a navigator with three empty screens and opens the named one with an entry's id, so that
 * a test can check which screens are open.
 */
import { act } from '@testing-library/react';
import type { Identifier } from '@/core/http/shapes';
import { drawScreens } from '@/ui/navigation/drawScreens';

const Empty = () => null;

/** For tests: the form of this entry over its tracker. */
export function drawEntryForm(name: string, id: Identifier) {
  const navigation = drawScreens({ Tracker: Empty, [name]: Empty, Link: Empty });
  act(() => navigation.navigate(name, { entryDetails: { id } }));
  return {
    navigation,
    // Gives undefined as long as the navigator has no root state.
    openScreens: () => navigation.getRootState()?.routes.map((route) => route.name),
  };
}
