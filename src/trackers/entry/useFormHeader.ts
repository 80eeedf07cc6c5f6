import { type RouteProp, useRoute } from '@react-navigation/native';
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
  const { params } = useRoute<RouteProp<Record<string, Partial<EntryFormHeaderParams>>>>();
  const submit = useLatestHandler(() => {
    // The key that made the entry wrong may have come together with the press.
    if (!disabled) onSubmit();
  });
  const cancel = useLatestHandler(onCancel);

  // Again whenever other parameters replace these: a link may bring a tracker over the open form, whose "New entry" leads
  // back to it.
  const isPublished =
    params?.onSubmit === submit && params.disabled === disabled && params.isSaving === isSaving;
  useEffect(() => {
    if (!isPublished) setParams({ onSubmit: submit, onCancel: cancel, disabled, isSaving });
  }, [setParams, isPublished, disabled, isSaving]);
}
