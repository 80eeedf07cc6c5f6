import { act } from '@testing-library/react';
import type { Identifier } from '@/core/http/shapes';
import { renderScreens } from '@/ui/navigation/renderScreens';

const Empty = () => null;

/** For tests: opens an empty screen as the form of this entry, over its tracker's screen. */
export function renderEntryForm(name: string, id: Identifier) {
  const navigation = renderScreens({ Tracker: Empty, [name]: Empty, Link: Empty });
  act(() => navigation.navigate(name, { entryDetails: { id } }));
  return {
    navigation,
    openScreens: () => navigation.getRootState()?.routes.map((route) => route.name),
  };
}
