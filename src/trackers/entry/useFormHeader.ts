import { useEffect } from 'react';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';
import { useNavigation } from '@/ui/navigation/useNavigation';

/** What a form publishes on its own route, and what its header reads there. */
export interface EntryFormHeaderParams {
  onSubmit: () => void;
  onCancel: () => void;
  /** Save stays off. */
  disabled: boolean;
  /** Save shows that its answer isn't in yet. */
  isSaving?: boolean;
}

/** Lets the header's buttons work the form, always with what the member has entered by then. */
export function useFormHeader({ onSubmit, onCancel, disabled, isSaving }: EntryFormHeaderParams) {
  const { setParams } = useNavigation(true);
  const submit = useLatestHandler(onSubmit);
  const cancel = useLatestHandler(onCancel);
  useEffect(() => {
    setParams({ onSubmit: () => submit(), onCancel: () => cancel() });
  }, [setParams]);
  // Never put off: on a slow phone, a tap on Save that follows the last key would find it still off.
  useEffect(() => setParams({ disabled, isSaving }), [setParams, disabled, isSaving]);
}
