/*
 * Shows the form for a new day in the water history. The route brings the handlers, and the
 * current units decide the details.
 */
import { useSelector } from 'react-redux';
import { getIsImperial } from '@/app/member/units/selectors';
import type { NewEntryParams } from '@/trackers/entry/entryParams';
import { NewEntryForm } from '@/trackers/entry/NewEntryForm';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { waterDetailsOf } from './waterDetailsData';

declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    'New Entry': NewEntryParams;
  }
}

export function NewEntry({ route }: ScreenProps<'New Entry'>) {
  const isImperial = useSelector(getIsImperial);
  // `details` must come after the spread to replace the one in the route, which was chosen when
  // the screen was opened.
  return <NewEntryForm {...route.params} details={waterDetailsOf(isImperial)} />;
}
