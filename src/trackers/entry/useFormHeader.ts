import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';
import { useNavigation } from '@/ui/navigation/useNavigation';

/** What a form publishes on its own route, and what its header reads there. */
export interface EntryFormHeaderParams {
  onSubmit: () => void;
  onCancel: () => void;
  /** Disables Save. */
  disabled: boolean;
  /** Replaces the word Save with a spinner. */
  isSaving?: boolean;
}

/** Connects the header's buttons to the form. A press calls its handlers with what the member has entered by then. */
export function useFormHeader({ onSubmit, onCancel, disabled, isSaving }: EntryFormHeaderParams) {
  const { setParams } = useNavigation(true);
  const { params } = useRoute<RouteProp<Record<string, Partial<EntryFormHeaderParams>>>>();
  const submit = useLatestHandler(() => {
    // The last key may have made the entry invalid just before the press, when Save still looked enabled.
    if (!disabled) onSubmit();
  });
  const cancel = useLatestHandler(onCancel);

  // Publish again if React Navigation has replaced the parameters, as it may when an open screen is opened again.
  const isPublished =
    params?.onSubmit === submit && params.disabled === disabled && params.isSaving === isSaving;
  useEffect(() => {
    if (!isPublished) setParams({ onSubmit: submit, onCancel: cancel, disabled, isSaving });
  }, [setParams, isPublished, disabled, isSaving]);
}
